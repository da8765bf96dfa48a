import { cloneElement, type ReactElement, type ReactNode, type TouchEvent, useRef } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { colors } from '@/core/config/theme';
import type { RefreshControlProps } from './types';

const PULL = 80;
const CIRCLING_ARROW = 'M17.7 6.3A8 8 0 1 0 19.7 14h-2.1A6 6 0 1 1 12 6c1.7 0 3.1.7 4.2 1.8L13 11h7V4z';

/** The toolkit passes the scroll view as the only child. */
type Props = RefreshControlProps & { children?: ReactElement<{ children: ReactNode }> };

/**
 * Reloads on a pull by touch, as on a phone; for mouse users there is a "Refresh" button at the top, narrow
 * enough to fit into the screens' side margin.
 */
export function RefreshControl({ refreshing, onRefresh, children: scrollView }: Props): ReactNode {
  const pullStart = useRef<number | null>(null);
  if (!scrollView) return null;

  const startPull = (event: TouchEvent<HTMLElement>) => {
    const atTop = event.currentTarget.firstElementChild?.scrollTop === 0;
    pullStart.current = atTop ? event.touches[0].clientY : null;
  };
  const endPull = (event: TouchEvent<HTMLElement>) => {
    const start = pullStart.current;
    if (start !== null && event.changedTouches[0].clientY - start > PULL && !refreshing) onRefresh();
  };

  return (
    <div style={{ display: 'contents' }} onTouchStart={startPull} onTouchEnd={endPull}>
      {cloneElement(
        scrollView,
        {},
        <View style={styles.top}>
          {refreshing ? (
            <ActivityIndicator style={styles.spinner} color={colors.primary} />
          ) : (
            <Pressable role="button" aria-label="Refresh" style={styles.button} onPress={onRefresh}>
              <svg aria-hidden="true" width="12" height="12" viewBox="0 0 24 24">
                <path fill={colors.white} d={CIRCLING_ARROW} />
              </svg>
            </Pressable>
          )}
        </View>,
        scrollView.props.children,
      )}
    </div>
  );
}

const styles = StyleSheet.create({
  top: { position: 'sticky' as 'relative', top: 0, height: 0, zIndex: 1 },
  spinner: { position: 'absolute', top: 12, alignSelf: 'center' },
  button: {
    position: 'absolute',
    top: 12,
    right: 0,
    width: 14,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopLeftRadius: 8,
    borderBottomLeftRadius: 8,
    backgroundColor: colors.primary60,
  },
});
