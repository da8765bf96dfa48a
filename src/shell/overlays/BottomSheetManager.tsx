import BottomSheet, {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  BottomSheetScrollView,
} from '@gorhom/bottom-sheet';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { borderRadius, colors } from '@/core/config/theme';
import { onBackPress } from '@/core/platform/back';
import { holdFocus } from '@/core/platform/holdFocus';
import type { BottomSheetConfig } from '@/core/utils/bottomSheet';
import { eventBus } from '@/core/utils/emitters';

const defaults = {
  snapPoints: ['90%', '50%'] as `${number}%`[],
  enablePanDown: true,
  scrollEnabled: true,
  showsVerticalScrollIndicator: false,
};

type Sheet = typeof defaults &
  BottomSheetConfig & {
    number: number;
    /** Takes the place of an open one, without a movement. */
    replaces: boolean;
  };

/** Draws the one bottom sheet of the app, above every screen. */
export function BottomSheetManager() {
  const frame = useRef<View>(null);
  const panel = useRef<BottomSheet>(null);
  /** The sheet that counts as open. It is still drawn while it slides away. */
  const open = useRef<Sheet | null>(null);
  const [sheet, setSheet] = useState<Sheet | null>(null);
  const [isOpen, setIsOpen] = useState(false);

  /** Whichever way a sheet closes, it ends once. */
  function end(closed: Sheet | null) {
    if (!closed || open.current !== closed) return;
    open.current = null;
    setIsOpen(false);
    closed.onClose?.();
  }

  const show = useEffectEvent((config: BottomSheetConfig) => {
    const number = (sheet?.number ?? 0) + 1;
    open.current = { ...defaults, ...config, number, replaces: open.current !== null };
    setSheet(open.current);
    setIsOpen(true);
  });

  const hide = useEffectEvent(() => {
    panel.current?.close();
    end(open.current);
  });

  const goBack = useEffectEvent(() => {
    if (open.current?.enablePanDown) hide();
    return true;
  });

  useEffect(() => {
    const endShow = eventBus.on('showBottomSheet', (config) => show(config));
    const endHide = eventBus.on('hideBottomSheet', () => hide());
    return () => {
      endShow();
      endHide();
    };
  }, []);

  useEffect(() => {
    if (!isOpen || !frame.current) return;
    const endBack = onBackPress(() => goBack());
    const releaseFocus = holdFocus(frame.current);
    return () => {
      endBack();
      releaseFocus();
    };
  }, [isOpen]);

  if (!sheet) return null;

  const heights = sheet.snapPoints.toSorted((a, b) => Number.parseFloat(a) - Number.parseFloat(b));

  function remove() {
    end(sheet);
    setSheet((current) => (current === sheet ? null : current));
  }

  return (
    <View ref={frame} role="dialog" aria-modal tabIndex={-1} style={styles.frame}>
      <BottomSheet
        key={sheet.number}
        ref={panel}
        snapPoints={heights}
        index={heights.indexOf(sheet.snapPoints[0])}
        animateOnMount={!sheet.replaces}
        enableDynamicSizing={false}
        enablePanDownToClose={sheet.enablePanDown}
        handleComponent={null}
        backdropComponent={sheet.enablePanDown ? ClosingBackdrop : Backdrop}
        android_keyboardInputMode="adjustResize"
        keyboardBlurBehavior="restore"
        accessible={false}
        onClose={remove}
        style={styles.shadow}
        backgroundStyle={styles.background}
      >
        {sheet.header}
        <BottomSheetScrollView
          bounces={false}
          keyboardShouldPersistTaps="handled"
          scrollEnabled={sheet.scrollEnabled}
          showsVerticalScrollIndicator={sheet.showsVerticalScrollIndicator}
          contentContainerStyle={[styles.content, sheet.contentContainerStyle]}
        >
          {sheet.content}
        </BottomSheetScrollView>
      </BottomSheet>
    </View>
  );
}

function ClosingBackdrop(props: BottomSheetBackdropProps) {
  return <Backdrop {...props} pressBehavior="close" />;
}

function Backdrop(props: BottomSheetBackdropProps & { pressBehavior?: 'close' }) {
  return (
    <BottomSheetBackdrop
      pressBehavior="none"
      {...props}
      opacity={0.1}
      appearsOnIndex={0}
      disappearsOnIndex={-1}
    />
  );
}

const styles = StyleSheet.create({
  frame: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none', outlineStyle: 'solid', outlineWidth: 0 },
  shadow: { boxShadow: '0 -4px 24px rgba(0,0,0,0.12)', borderRadius: borderRadius['3xl'] },
  background: { backgroundColor: colors.white, borderRadius: borderRadius['3xl'] },
  content: { flexGrow: 1 },
});
