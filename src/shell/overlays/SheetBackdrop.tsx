import { BottomSheetBackdrop, type BottomSheetBackdropProps } from '@gorhom/bottom-sheet';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Press } from '@/core/ui/Press';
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
  return (
    <SheetBackdrop {...props}>
      <Press aria-label="Close sheet" onPress={BottomSheetUtils.hide} style={StyleSheet.absoluteFill} />
    </SheetBackdrop>
  );
}
