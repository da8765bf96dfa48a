import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts, tints } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import type { RestaurantSummary } from '../../types';
import { offerTags } from './cardTexts';

function getOrangeShadeByIndex(index: number): string {
  return tints.offers[index % tints.offers.length];
}

export function RestaurantTags({
  discounts,
  deliveryCharges,
}: Pick<RestaurantSummary, 'discounts' | 'deliveryCharges'>) {
  const tags = offerTags(discounts, deliveryCharges);
  if (tags.length === 0) return null;
  return (
    <View style={styles.row}>
      {tags.map((title, index) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: two offers may read the same, and none has a state.
          key={index}
          style={[styles.tag, { backgroundColor: getOrangeShadeByIndex(index) }]}
        >
          <CustomText numberOfLines={1} style={styles.text}>
            {title}
          </CustomText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 6, marginTop: 8 },
  tag: { maxWidth: '100%', paddingHorizontal: 8, paddingVertical: 3, borderRadius: borderRadius.md },
  text: { color: colors.white, fontFamily: fonts.semiBold, fontSize: fontSizes.xs },
});
