import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '@/core/config/theme';
import { Button } from './Button';
import { Icon, type IconName } from './Icon';

/** Buttons side by side at the bottom of a screen. For a single one see `ScreenFooter`. */
export function FooterBar({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return <View style={[styles.bar, { paddingBottom: Math.max(bottom, 12) }]}>{children}</View>;
}

type Props = {
  label: string;
  icon?: IconName;
  color?: string;
  isOutlined?: boolean;
  loading?: boolean;
  onPress: () => void;
};

export function FooterButton({ icon, color = colors.primary, isOutlined = false, ...button }: Props) {
  return (
    <Button
      {...button}
      leftIcon={icon && <Icon name={icon} size={20} color={isOutlined ? color : colors.white} />}
      buttonStyle={[
        styles.button,
        { borderColor: color, backgroundColor: isOutlined ? colors.white : color },
      ]}
      textStyle={isOutlined && { color }}
    />
  );
}

const styles = StyleSheet.create({
  bar: {
    paddingTop: 12,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    backgroundColor: colors.white,
    borderTopWidth: 1,
    borderColor: colors.mutedBorder,
  },
  button: { flex: 1, borderWidth: 1 },
});
