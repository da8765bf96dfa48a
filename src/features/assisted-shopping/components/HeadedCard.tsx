/*
 * Draws a framed card with an icon and heading on top and the caller's content below.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { cardFrame } from '@/core/ui/cardFrame';
import { Icon, type IconName } from '@/core/ui/Icon';

/**
 * `aside` stands at the end of the heading line; the checkout uses it for a price.
 */
type Props = { icon: IconName; title: string; aside?: ReactNode; children: ReactNode };

/** A framed part of a page with a heading. */
export function HeadedCard({ icon, title, aside, children }: Props) {
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Icon name={icon} size={20} color={colors.primary} />
        <CustomText role="heading" style={styles.title}>
          {title}
        </CustomText>
        {aside}
      </View>
      {children}
    </View>
  );
}

/**
 * The frame is spread first, so the entries after it win where both set the same property. `flex:
 * 1` on the title fills the line, which pushes `aside` to the edge and makes a long title wrap.
 */
const styles = StyleSheet.create({
  card: { ...cardFrame, marginHorizontal: 16, padding: 14, gap: 8 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1, color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
});
