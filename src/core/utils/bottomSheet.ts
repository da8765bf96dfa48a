import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { eventBus } from './emitters';

/** What is left out gets its default, not the value of the sheet before. */
export type BottomSheetConfig = {
  /** Stays above the scrolling content. */
  header?: ReactNode;
  content?: ReactNode;
  /** Heights in per cent of the screen. The sheet opens at the first. */
  snapPoints?: `${number}%`[];
  /** Whether the user may close it by dragging, by a tap beside it or with the back button. */
  enablePanDown?: boolean;
  scrollEnabled?: boolean;
  showsVerticalScrollIndicator?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** Called once, whichever way the sheet closes. */
  onClose?(): void;
};

/** The one bottom sheet of the app. */
export const BottomSheetUtils = {
  show(config: BottomSheetConfig): void {
    eventBus.emit('showBottomSheet', config);
  },
  hide(): void {
    eventBus.emit('hideBottomSheet', undefined);
  },
};
