import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Shared, useShared } from '@/core/utils/Shared';
import { CustomToast } from './CustomToast';
import { GlobalSnackbar } from './GlobalSnackbar';

/** How long overlays take to fade in or out. */
const FADE_MS = 300;

type AppWindow = { isClear: boolean };

/** The app's own window and the overlays above it, the latest last. */
const windows = new Shared<readonly AppWindow[]>([]);
const isChanging = new Shared(false);
let timer: ReturnType<typeof setTimeout>;

function change(open: readonly AppWindow[]): void {
  isChanging.set(windows.get().length > 0);
  windows.set(open);
  clearTimeout(timer);
  timer = setTimeout(() => isChanging.set(false), FADE_MS);
}

/**
 * Lies over everything else in the app's own window and in each overlay. Snackbar and toast show in the window in
 * front, where they can be seen and pressed. While an overlay comes or goes, no window takes taps: a double tap would
 * answer what nobody has read, or press what lies below. A clear window has nothing to hide the messages below it.
 */
export function WindowTop({ isClear = false }: Partial<AppWindow>) {
  const [self] = useState({ isClear });
  const isInFront =
    useShared(windows)
      .filter((window) => !window.isClear)
      .at(-1) === self;
  const takesTaps = useShared(isChanging);

  useLayoutEffect(() => {
    change([...windows.get(), self]);
    return () => change(windows.get().filter((other) => other !== self));
  }, [self]);

  return (
    <>
      {takesTaps && <View onStartShouldSetResponder={() => true} style={StyleSheet.absoluteFill} />}
      {isInFront && (
        <>
          <GlobalSnackbar />
          <CustomToast />
        </>
      )}
    </>
  );
}
