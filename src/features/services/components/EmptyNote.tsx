import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Icon, type IconName } from '@/core/ui/Icon';

type Props = { icon?: IconName; title?: string; text: string; children?: ReactNode };

/** Instead of a list without entries. */
export function EmptyNote({ icon, title, text, children }: Props) {
  return (
    <View style={styles.note}>
      {icon && <Icon name={icon} size={64} color={colors.gray} />}
      {title && <CustomText style={styles.title}>{title}</CustomText>}
      <CustomText style={styles.text}>{text}</CustomText>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  note: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 32 },
  title: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.lg },
  text: { color: colors.textMuted, fontSize: fontSizes.base, textAlign: 'center' },
});
