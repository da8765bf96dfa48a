import type { ReactNode } from 'react';
import { RefreshControl as NativeRefreshControl } from 'react-native';
import { colors } from '@/core/config/theme';
import type { RefreshControlProps } from './types';

/** For `refreshControl` of lists and scroll views. They add props to it, which must be passed on. */
export function RefreshControl(props: RefreshControlProps): ReactNode {
  return <NativeRefreshControl {...props} colors={[colors.primary]} />;
}
