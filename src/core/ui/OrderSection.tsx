import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from './CustomText';
import { disc } from './disc';
import { Icon, type IconName } from './Icon';
import { Picture } from './Picture';

type Props = {
  /** A single-colour picture, or an icon. */
  sign: number | IconName;
  title: string;
  color?: string;
  children?: ReactNode;
};

/** A titled section of an order. */
export function OrderSection({ sign, title, color = colors.primary, children }: Props) {
  return (
    <View style={styles.section}>
      <View style={styles.head}>
        <View style={[styles.disc, { backgroundColor: `${color}14` }]}>
          {typeof sign === 'string' ? (
            <Icon name={sign} size={18} color={color} />
          ) : (
            <Picture source={sign} fit="contain" tintColor={color} style={styles.sign} />
          )}
        </View>
        <CustomText
          role="heading"
          numberOfLines={1}
          style={[styles.title, color === colors.danger && { color }]}
        >
          {title}
        </CustomText>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  section: {
    gap: 12,
    marginHorizontal: 16,
    paddingVertical: 16,
    borderBottomWidth: 1,
    borderColor: colors.mutedBorder,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  disc: disc(36),
  sign: { width: 18, height: 18 },
  title: { flex: 1, color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.lg },
});
