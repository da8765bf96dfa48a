import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { platformVariant } from '@/core/config/platformVariant';
import { colors } from '@/core/config/theme';

/** Sticky footer below the scrolling content. */
export function FooterBar({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return <View style={[styles.bar, { paddingBottom: Math.max(bottom, LEAST_BOTTOM) }]}>{children}</View>;
}

const LEAST_BOTTOM = platformVariant === 'ios' ? 32 : 16;

const styles = StyleSheet.create({
  bar: {
    paddingTop: 16,
    paddingHorizontal: 24,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    backgroundColor: colors.white,
    boxShadow: `0 -2px 10px ${colors.black}0D`,
  },
});
