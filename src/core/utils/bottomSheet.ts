import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Shared } from '@/core/platform/Shared';
import { eventBus } from './emitters';

/** What is left out gets its default, not the value of the sheet before. */
export type BottomSheetConfig = {
  /** Does not scroll with the content. */
  header?: ReactNode;
  content?: ReactNode;
  /** Heights in per cent of the screen. The sheet opens at the first. */
  snapPoints?: `${number}%`[];
  /** Whether the user may close it by dragging, by a tap beside it or with the back button. */
  enablePanDown?: boolean;
  scrollEnabled?: boolean;
  showsVerticalScrollIndicator?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** Called once, however the sheet was closed. */
  onClose?(): void;
};

export const isBottomSheetOpen = new Shared(false);

/** The app's shared bottom sheet. Only one can be open. */
export const BottomSheetUtils = {
  show(config: BottomSheetConfig): void {
    eventBus.emit('showBottomSheet', config);
  },
  hide(): void {
    eventBus.emit('hideBottomSheet', undefined);
  },
};
