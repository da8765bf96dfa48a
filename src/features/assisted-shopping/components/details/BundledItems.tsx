import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { CustomText } from '@/core/ui/CustomText';
import { ringgit } from '@/core/utils/money';
import type { RuvoTandleBundleItem } from '../../types';
import { HeadedCard } from '../HeadedCard';

/** The other orders in the same bag. */
export function BundledItems({ items }: { items: RuvoTandleBundleItem[] }) {
  const t = useTranslate();
  return (
    <HeadedCard
      icon="package-variant-closed"
      title={t('ruvoTandle.details.bundledItemsTitle')}
      aside={<CustomText style={styles.count}>{items.length}</CustomText>}
    >
      {items.map(({ id, name, trackingId, pin, totalPrice }, index) => (
        <View key={id} style={[styles.row, index > 0 && styles.ruled]}>
          <View style={styles.dot} />
          <View style={styles.texts}>
            <CustomText numberOfLines={1} style={styles.name}>
              {name}
            </CustomText>
            <CustomText style={styles.details}>{`${trackingId}  ·  PIN ${pin}`}</CustomText>
          </View>
          <CustomText style={styles.price}>{ringgit(totalPrice)}</CustomText>
        </View>
      ))}
    </HeadedCard>
  );
}

const BADGE = 24;

const styles = StyleSheet.create({
  count: {
    width: BADGE,
    height: BADGE,
    overflow: 'hidden',
    color: colors.white,
    backgroundColor: colors.primary,
    fontFamily: fonts.semiBold,
    fontSize: fontSizes.sm,
    lineHeight: BADGE,
    textAlign: 'center',
    borderRadius: BADGE / 2,
  },
  row: { paddingVertical: 8, flexDirection: 'row', alignItems: 'center', gap: 10 },
  ruled: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: colors.line },
  dot: { width: 6, height: 6, backgroundColor: colors.primary, borderRadius: 3 },
  texts: { flex: 1, gap: 2 },
  name: { color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.base },
  details: { color: colors.textMuted, fontSize: fontSizes.sm },
  price: { color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.base },
});
