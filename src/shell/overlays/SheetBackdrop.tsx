import { BottomSheetBackdrop, type BottomSheetBackdropProps } from '@gorhom/bottom-sheet';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Press } from '@/core/ui/Press';
import { useIsReadable } from '@/core/ui/useIsReadable';
import { BottomSheetUtils } from '@/core/utils/bottomSheet';

export function SheetBackdrop(props: BottomSheetBackdropProps & { children?: ReactNode }) {
  return (
    <BottomSheetBackdrop
      {...props}
      opacity={0.1}
      appearsOnIndex={0}
      disappearsOnIndex={-1}
      pressBehavior="none"
      accessible={false}
      accessibilityRole={null}
      accessibilityLabel={null}
    />
  );
}

/** The library's own closing by a tap does not work with keyboards and screen readers. */
export function ClosingBackdrop(props: BottomSheetBackdropProps) {
  const isReadable = useIsReadable();
  return (
    <SheetBackdrop {...props}>
      <Press
        aria-hidden
        tabIndex={-1}
        testID="besideSheet"
        disabled={!isReadable}
        onPress={BottomSheetUtils.hide}
        style={StyleSheet.absoluteFill}
      />
    </SheetBackdrop>
  );
}

/** For screen readers and keyboards, in place of a tap beside the sheet. */
export const UnseenClose = () => (
  <Press
    aria-label="Close sheet"
    onPress={BottomSheetUtils.hide}
    // VoiceOver would touch what lies below.
    onAccessibilityTap={BottomSheetUtils.hide}
    style={styles.unseen}
  />
);

// Screen readers go by the place on the screen: here it comes after the sheet's content. An opacity of 0 would hide it
// from them.
const styles = StyleSheet.create({
  unseen: { position: 'absolute', right: 0, bottom: 0, left: 0, height: 24, pointerEvents: 'none' },
});
