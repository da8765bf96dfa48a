import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import help from '@/assets/visuals/help.png';
import { borderRadius, colors } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { Icon } from '@/core/ui/Icon';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { useAppNavigation } from '@/core/utils/routes';

/** Without the safe area above it. */
export const HEADER_HEIGHT = 50;

type Props = { isDark: boolean; onHelp: () => void; children?: ReactNode };

/** A header over a picture or map, with buttons to go back and to get help. */
export function TopBar({ isDark, onHelp, children }: Props) {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { height: top + HEADER_HEIGHT, paddingTop: top }, isDark && styles.dark]}>
      <Press aria-label="Back" hitSlop={8} onPress={navigation.goBack} style={styles.button}>
        <Icon name="chevron-left" size={24} color={colors.textMain} />
      </Press>
      {children}
      <Press aria-label={t('trackOrder.help')} hitSlop={8} onPress={onHelp} style={styles.button}>
        <Picture source={help} fit="contain" style={styles.help} />
      </Press>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
  },
  dark: { backgroundColor: `${colors.black}4C` },
  button: {
    width: 34,
    height: 34,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: borderRadius.lg,
  },
  help: { width: 20, height: 20 },
});
