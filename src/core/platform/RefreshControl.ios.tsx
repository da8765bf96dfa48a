import { type ReactNode, useEffect, useState } from 'react';
import { RefreshControl as NativeRefreshControl } from 'react-native';
import { colors } from '@/core/config/theme';
import type { RefreshControlProps } from './types';

/** A refresh begins a moment after the pull. */
const START_MS = 100;

/**
 * iOS pushes the list down to show the spinner. The list would jump under the finger whenever it is read again by
 * itself, so the spinner only shows after a pull.
 */
export function RefreshControl({ refreshing, onRefresh, ...props }: RefreshControlProps): ReactNode {
  const [isPulled, setIsPulled] = useState(false);

  useEffect(() => {
    if (!isPulled || refreshing) return;
    const end = setTimeout(() => setIsPulled(false), START_MS);
    return () => clearTimeout(end);
  }, [isPulled, refreshing]);

  function pull() {
    setIsPulled(true);
    onRefresh();
  }

  return (
    <NativeRefreshControl {...props} refreshing={isPulled} onRefresh={pull} tintColor={colors.primary} />
  );
}
