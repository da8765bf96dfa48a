import BottomSheet, { BottomSheetScrollView, useBottomSheetInternal } from '@gorhom/bottom-sheet';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { borderRadius, colors } from '@/core/config/theme';
import { onBackPress } from '@/core/platform/back';
import { closeKeyboard } from '@/core/platform/closeKeyboard';
import { holdFocus } from '@/core/platform/holdFocus';
import { useShared } from '@/core/platform/Shared';
import { useWindowHeight } from '@/core/platform/useWindowHeight';
import { CrashBoundary } from '@/core/ui/CrashBoundary';
import { SHEET_TITLE } from '@/core/ui/SheetHeader';
import { WindowTop } from '@/core/ui/WindowTop';
import { type BottomSheetConfig, BottomSheetUtils, isBottomSheetOpen } from '@/core/utils/bottomSheet';
import { eventBus } from '@/core/utils/emitters';
import { ClosingBackdrop, SheetBackdrop, UnseenClose } from './SheetBackdrop';

const defaults = {
  snapPoints: ['90%', '50%'] as `${number}%`[],
  enablePanDown: true,
  scrollEnabled: true,
  showsVerticalScrollIndicator: false,
};

const LONGEST_CLOSING_MS = 1000;

type Sheet = typeof defaults &
  BottomSheetConfig & {
    number: number;
    /** Replaces an open sheet, without an animation. */
    replaces: boolean;
  };

/** Draws the shared bottom sheet of `BottomSheetUtils`, above every screen. */
export function BottomSheetManager() {
  const { top, bottom } = useSafeAreaInsets();
  const height = useWindowHeight();
  const frame = useRef<View>(null);
  const panel = useRef<BottomSheet>(null);
  /** The open sheet. A closing one is no longer open, but still drawn. */
  const open = useRef<Sheet | null>(null);
  const [sheet, setSheet] = useState<Sheet | null>(null);
  const isOpen = useShared(isBottomSheetOpen);

  /** Makes sure that `onClose` is called once. */
  function end(closed: Sheet | null) {
    if (!closed || open.current !== closed) return;
    open.current = null;
    isBottomSheetOpen.set(false);
    closed.onClose?.();
  }

  const show = useEffectEvent((config: BottomSheetConfig) => {
    // It would cover the sheet.
    closeKeyboard();
    const number = (sheet?.number ?? 0) + 1;
    open.current = { ...defaults, ...config, number, replaces: open.current !== null };
    setSheet(open.current);
    isBottomSheetOpen.set(true);
  });

  const hide = useEffectEvent(() => {
    const closed = open.current;
    panel.current?.close();
    end(closed);
    if (!closed) return;
    // A finger that moves the sheet meanwhile can stop it, also for good.
    setTimeout(() => setSheet((current) => (current === closed ? null : current)), LONGEST_CLOSING_MS);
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

  /**
   * Shares of the window in points, and what the system's bar covers. One point always stays free: the library does not
   * show a sheet that takes all the room in place of another one.
   */
  const heights = sheet.snapPoints.map((share) =>
    Math.min((height * Number.parseFloat(share)) / 100 + bottom, height - top - 1),
  );
  const snapPoints = [...heights].sort((a, b) => a - b);

  function remove() {
    end(sheet);
    setSheet((current) => (current === sheet ? null : current));
  }

  /** The library ignores a closing that comes before its first layout, and opens the sheet after all. */
  function handleOpening(index: number) {
    if (index >= 0 && open.current !== sheet) remove();
  }

  return (
    <View
      ref={frame}
      role="dialog"
      aria-modal
      aria-labelledby={SHEET_TITLE}
      tabIndex={-1}
      // Otherwise phones would have no such view to bring screen readers to.
      collapsable={false}
      style={[styles.frame, !isOpen && styles.closing]}
    >
      <BottomSheet
        key={sheet.number}
        ref={panel}
        snapPoints={snapPoints}
        index={snapPoints.indexOf(heights[0])}
        animateOnMount={!sheet.replaces}
        enableDynamicSizing={false}
        // Also ends it below the status bar when the keyboard moves it up.
        topInset={top}
        enablePanDownToClose={sheet.enablePanDown}
        handleComponent={null}
        backdropComponent={sheet.enablePanDown ? ClosingBackdrop : SheetBackdrop}
        keyboardBlurBehavior="restore"
        accessible={false}
        accessibilityRole={null}
        accessibilityLabel={null}
        onAnimate={(_from, to) => handleOpening(to)}
        onChange={handleOpening}
        onClose={remove}
        backgroundComponent={null}
        style={styles.sheet}
      >
        <KeyboardFollower />
        {sheet.header}
        <BottomSheetScrollView
          bounces={false}
          keyboardShouldPersistTaps="handled"
          scrollEnabled={sheet.scrollEnabled}
          showsVerticalScrollIndicator={sheet.showsVerticalScrollIndicator}
          contentContainerStyle={[{ flexGrow: 1, paddingBottom: bottom }, sheet.contentContainerStyle]}
        >
          <CrashBoundary onBack={BottomSheetUtils.hide}>{sheet.content}</CrashBoundary>
        </BottomSheetScrollView>
      </BottomSheet>
      {sheet.enablePanDown && <UnseenClose />}
      {isOpen && <WindowTop />}
    </View>
  );
}

/** The library avoids the keyboard only for its own text fields. This makes it do so for all. */
function KeyboardFollower() {
  const { animatedKeyboardState } = useBottomSheetInternal();
  useEffect(() => {
    animatedKeyboardState.set((state) => ({ ...state, target: 1 }));
  }, [animatedKeyboardState]);
  return null;
}

const styles = StyleSheet.create({
  frame: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  closing: { pointerEvents: 'none' },
  sheet: {
    overflow: 'hidden',
    backgroundColor: colors.white,
    borderTopLeftRadius: borderRadius['2xl'],
    borderTopRightRadius: borderRadius['2xl'],
    boxShadow: `0 -4px 24px ${colors.black}1F`,
  },
});
