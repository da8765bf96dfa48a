import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { CustomText } from '@/core/ui/CustomText';
import { cardFrame } from '@/core/ui/cardFrame';
import { Press } from '@/core/ui/Press';
import { ValueRow } from '@/core/ui/ValueRow';
import { ringgit } from '@/core/utils/money';
import { useAppNavigation } from '@/core/utils/routes';
import { formatDate } from '@/core/utils/times';
import { hasPrice } from '../../status';
import type { RuvoTandleParcel } from '../../types';
import { PinRow } from '../FactRow';
import { StatusChip } from '../StatusChip';

export function RuvoTandleOrderCard({ order }: { order: RuvoTandleParcel }) {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const { id, dateAdded, status, totalPrice, name, cityName, trackingId, pin } = order;
  return (
    <View style={orderCard.card}>
      <CustomText style={styles.date}>{formatDate(dateAdded, 'dd MMM yyyy · hh:mm a')}</CustomText>
      <View style={orderCard.head}>
        <StatusChip status={status} />
        {hasPrice(status) && <CustomText style={styles.total}>{ringgit(totalPrice)}</CustomText>}
      </View>
      <View style={orderCard.divider} />
      <ValueRow label={t('ruvoTandle.card.courier')} value={name} />
      <ValueRow label={t('ruvoTandle.card.shippedTo')} value={cityName} />
      <ValueRow label={t('ruvoTandle.card.trackingId')} value={trackingId} />
      <PinRow label={t('ruvoTandle.card.pin')} pin={pin} />
      <View style={orderCard.divider} />
      <Press onPress={() => navigation.navigate('RuvoTandleOrderDetails', { id })} style={styles.button}>
        <CustomText style={styles.buttonText}>{t('ruvoTandle.card.viewDetails')}</CustomText>
      </Press>
    </View>
  );
}

/** Shared with the placeholder. */
export const orderCard = StyleSheet.create({
  card: { ...cardFrame, marginTop: 12, marginHorizontal: 16, padding: 16, gap: 10 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  divider: { height: 1, backgroundColor: colors.mutedBorder },
});

const styles = StyleSheet.create({
  date: { color: colors.textMuted, fontSize: fontSizes.sm },
  total: { color: colors.textMain, fontFamily: fonts.bold, fontSize: fontSizes.lg },
  button: {
    paddingVertical: 10,
    alignItems: 'center',
    borderWidth: 1,
    borderColor: colors.primary,
    borderRadius: borderRadius.full,
  },
  buttonText: { color: colors.primary, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
});
