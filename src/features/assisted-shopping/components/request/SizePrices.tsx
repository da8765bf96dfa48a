import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import sizechart from '@/assets/visuals/sizechart.webp';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { ImageViewerModel } from '@/core/ui/ImageViewerModel';
import { Press } from '@/core/ui/Press';
import { Repeat } from '@/core/ui/Repeat';
import { Skeleton } from '@/core/ui/Skeleton';
import { useGetParcelWeightPricesQuery } from '../../requestApi';
import { HeadedCard } from '../HeadedCard';

/** What storing a parcel will cost, once it has been weighed. */
export function SizePrices() {
  const { data: prices = [], isLoading } = useGetParcelWeightPricesQuery();
  const [isChartOpen, setIsChartOpen] = useState(false);
  return (
    <HeadedCard
      icon="cube-outline"
      title="Storage Pricing by Size"
      aside={
        <Press hitSlop={10} onPress={() => setIsChartOpen(true)} style={styles.link}>
          <Icon name="image-outline" size={16} color={colors.primary} />
          <CustomText style={styles.linkText}>View Chart</CustomText>
        </Press>
      }
    >
      <View style={styles.row}>
        <CustomText style={styles.heading}>SIZE & WEIGHT</CustomText>
        <CustomText style={styles.heading}>PRICE</CustomText>
      </View>
      {isLoading && (
        <Repeat times={4}>
          <Skeleton style={styles.placeholder} />
        </Repeat>
      )}
      {prices.map(({ id, size, weightRange, priceMYR, estBND }, index) => (
        <View key={id} style={[styles.row, index % 2 === 1 && styles.tinted]}>
          <CustomText style={styles.size}>{size}</CustomText>
          <CustomText style={styles.weight}>{weightRange}</CustomText>
          <View style={styles.prices}>
            <CustomText style={styles.price}>{`RM ${priceMYR}`}</CustomText>
            <CustomText style={styles.foreign}>{`BND ${estBND}`}</CustomText>
          </View>
        </View>
      ))}
      <ImageViewerModel isVisible={isChartOpen} onClose={() => setIsChartOpen(false)} imageUri={sizechart} />
    </HeadedCard>
  );
}

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  linkText: { color: colors.primary, fontFamily: fonts.medium, fontSize: fontSizes.sm },
  row: {
    paddingHorizontal: 8,
    paddingVertical: 8,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
    borderRadius: borderRadius.lg,
  },
  tinted: { backgroundColor: colors.surface },
  heading: { color: colors.textMuted, fontSize: fontSizes.xs, letterSpacing: 0.6 },
  placeholder: { height: 36, marginBottom: 8 },
  size: {
    minWidth: 34,
    paddingVertical: 4,
    color: colors.primary,
    backgroundColor: colors.primaryLight,
    fontFamily: fonts.bold,
    fontSize: fontSizes.sm,
    textAlign: 'center',
    borderRadius: borderRadius.md,
    overflow: 'hidden',
  },
  weight: { flex: 1, color: colors.textMain, fontSize: fontSizes.sm },
  prices: { alignItems: 'flex-end' },
  price: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  foreign: { color: colors.textMuted, fontSize: fontSizes.xs },
});
