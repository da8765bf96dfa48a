import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from './CustomText';
import { Press } from './Press';

type Props = {
  primaryLabel: string;
  onPrimaryPress: () => void;
  loading?: boolean;
  disabled?: boolean;
  primaryColor?: string;
};

/** The action bar at the bottom of a checkout or form step. */
export function ScreenFooter({
  primaryLabel,
  onPrimaryPress,
  loading = false,
  disabled = false,
  primaryColor = colors.primary,
}: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingBottom: Math.max(bottom, 8) }]}>
      <Press
        aria-busy={loading}
        disabled={disabled || loading}
        onPress={onPrimaryPress}
        style={[styles.button, { backgroundColor: disabled ? colors.gray : primaryColor }]}
      >
        {loading && <ActivityIndicator size="small" color={colors.background} />}
        <CustomText style={styles.label}>{primaryLabel}</CustomText>
      </Press>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    paddingTop: 20,
    paddingHorizontal: 20,
    backgroundColor: colors.white,
    borderTopWidth: 1,
    borderColor: colors.surface,
  },
  button: {
    minHeight: 56,
    paddingHorizontal: 24,
    paddingVertical: 8,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderRadius: 30,
  },
  label: {
    flexShrink: 1,
    color: colors.background,
    fontFamily: fonts.semiBold,
    fontSize: fontSizes.base,
    textAlign: 'center',
  },
});
