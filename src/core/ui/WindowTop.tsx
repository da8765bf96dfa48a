import { useEffectEvent, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Shared, useShared } from '@/core/platform/Shared';
import { noteTouch, useHasSystemScreen } from '@/core/platform/systemScreen';
import { CustomToast } from './CustomToast';
import { GlobalSnackbar } from './GlobalSnackbar';

/** How long overlays and screens take to fade in or out. */
const FADE_MS = 300;

type AppWindow = { isClear: boolean };

/** The app's own window and its overlays, newest last. */
const windows = new Shared<readonly AppWindow[]>([]);
const isChanging = new Shared(false);
let timer: ReturnType<typeof setTimeout>;

function change(open: readonly AppWindow[]): void {
  if (windows.get().length > 0) ignoreTapsForAMoment();
  windows.set(open);
}

/**
 * To be called when something else comes to the front or moves up under the finger: a double tap would press
 * that too.
 */
export function ignoreTapsForAMoment(): void {
  isChanging.set(true);
  clearTimeout(timer);
  timer = setTimeout(() => isChanging.set(false), FADE_MS);
}

/**
 * The topmost layer of the app's window and of each overlay. It shows snackbar and toast in the front window,
 * where they can be read and pressed. While an overlay opens or closes it blocks taps, so that a double tap
 * cannot answer a question that nobody has read. It also blocks those that fall on the app while the system opens a
 * screen above it. A clear overlay, such as a loader, does not hide messages below it.
 */
export function WindowTop({ isClear = false, onCovered }: Partial<AppWindow> & { onCovered?: () => void }) {
  const [self] = useState({ isClear });
  const isInFront =
    useShared(windows)
      .filter((window) => !window.isClear)
      .at(-1) === self;
  const isChangingWindows = useShared(isChanging);
  const hasSystemScreen = useHasSystemScreen();

  const noteWindows = useEffectEvent(() => {
    if (windows.get().at(-1) !== self) onCovered?.();
  });
  useLayoutEffect(() => {
    change([...windows.get(), self]);
    const end = windows.subscribe(() => noteWindows());
    return () => {
      end();
      change(windows.get().filter((other) => other !== self));
    };
  }, [self]);

  return (
    <>
      {(isChangingWindows || hasSystemScreen) && (
        <View onStartShouldSetResponder={() => true} onTouchStart={noteTouch} style={styles.guard} />
      )}
      {isInFront && (
        <>
          <GlobalSnackbar />
          <CustomToast />
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  // In browsers, a double tap would select a text nearby.
  guard: { ...StyleSheet.absoluteFill, userSelect: 'none' },
});
