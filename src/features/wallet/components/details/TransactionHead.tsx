import { StyleSheet, View } from 'react-native';
import boxImage from '@/assets/visuals/boxImage.png';
import restPlaceholder from '@/assets/visuals/restPlaceholder.webp';
import serviceImage from '@/assets/visuals/serviceImage.webp';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { type Translate, useTranslate } from '@/core/i18n/useTranslate';
import { CustomText } from '@/core/ui/CustomText';
import { Picture } from '@/core/ui/Picture';
import { formatDate } from '@/core/utils/times';
import type { WalletTransactionDetail } from '../../transactionsApi';
import { DetailsCard } from './DetailsCard';

/** What the transaction was for, and its date. */
export function TransactionHead({ details }: { details: WalletTransactionDetail }) {
  const t = useTranslate();
  const { picture, fallback, title, provider, badge } = headOf(details, t);
  return (
    <DetailsCard style={styles.card}>
      {picture === boxImage ? (
        <View style={[styles.picture, styles.frame]}>
          <Picture source={picture} fit="contain" style={styles.box} />
        </View>
      ) : (
        <Picture source={picture} fallback={fallback} priority="high" style={styles.picture} />
      )}
      <View style={styles.texts}>
        <CustomText style={styles.date}>{formatDate(details.transactionDate, 'dd MMMM yyyy')}</CustomText>
        <CustomText role="heading" numberOfLines={2} style={styles.title}>
          {title}
        </CustomText>
        {provider ? <CustomText style={styles.provider}>{`Provider ${provider}`}</CustomText> : null}
      </View>
      <CustomText numberOfLines={1} style={styles.badge}>
        {badge}
      </CustomText>
    </DetailsCard>
  );
}

function headOf(details: WalletTransactionDetail, t: Translate) {
  switch (details.orderType) {
    case 'provider':
      return {
        picture: details.serviceProfileUrl,
        fallback: serviceImage,
        title: details.serviceName || 'Service',
        provider: details.providerName,
        badge: 'Service Booking',
      };
    case 'parcel':
      return {
        picture: boxImage,
        title: t('transactionDetails.parcelDelivery'),
        badge: t('transactionDetails.parcel'),
      };
    default:
      return {
        picture: details.restaurantProfileUrl,
        fallback: restPlaceholder,
        title: details.restaurantName || 'Restaurant',
        badge: t('transactionDetails.food'),
      };
  }
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center' },
  picture: { width: 52, height: 52, borderRadius: 26 },
  frame: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.surface },
  box: { width: 32, height: 32 },
  texts: { flex: 1, gap: 2 },
  date: { color: colors.textMuted, fontSize: fontSizes.sm },
  title: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.lg },
  provider: { color: colors.muted, fontSize: fontSizes.sm },
  badge: {
    paddingVertical: 4,
    paddingHorizontal: 10,
    overflow: 'hidden',
    backgroundColor: colors.primary,
    borderRadius: borderRadius['2xl'],
    color: colors.white,
    fontFamily: fonts.semiBold,
    fontSize: fontSizes.xs,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
});
