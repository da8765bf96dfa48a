import { StyleSheet, View } from 'react-native';
import boxImage from '@/assets/visuals/boxImage.png';
import restPlaceholder from '@/assets/visuals/restPlaceholder.webp';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { ringgit } from '@/core/utils/money';
import { useAppNavigation } from '@/core/utils/routes';
import type { RewardHistoryItem } from '../../rewardsApi';
import { rewardTexts } from './rewardTexts';

type Props = { item: RewardHistoryItem };

/** Received or spent points. A press opens the order they belong to. */
export function RewardCard({ item }: Props) {
  const t = useTranslate();
  const open = useOpenOrder(item);
  const { title, text } = rewardTexts(item, t);
  const isGain = item.type === 'received' || item.orderType === 'pointsConversion';

  return (
    <Press disabled={!open} role={open ? 'button' : undefined} onPress={open} style={rewardCardStyle}>
      <View style={styles.head}>
        <CustomText style={styles.muted}>{item.orderId ? `#${item.orderId}` : ''}</CustomText>
        <CustomText style={styles.muted}>{item.formattedDate}</CustomText>
      </View>
      <View style={styles.main}>
        <Sign item={item} />
        <View style={styles.texts}>
          <CustomText numberOfLines={1} style={styles.title}>
            {title}
          </CustomText>
          <CustomText numberOfLines={2} style={styles.muted}>
            {text}
          </CustomText>
          <CustomText style={[styles.amount, { color: isGain ? colors.success : colors.danger }]}>
            {`${isGain ? '+' : '-'}${ringgit(item.amount)}`}
          </CustomText>
        </View>
      </View>
    </Press>
  );
}

function useOpenOrder({ orderType, orderId, parcelId }: RewardHistoryItem): (() => void) | undefined {
  const navigation = useAppNavigation();
  const id = (orderType === 'parcel' && parcelId) || orderId;
  if (!id) return undefined;
  switch (orderType) {
    case 'food':
      return () => navigation.navigate('OrderDetails', { id });
    case 'parcel':
      return () => navigation.navigate('OnDemandParcelDetails', { id });
    case 'provider':
      return () =>
        navigation.navigate('ServicesStack', { screen: 'BookingDetails', params: { item: { id } } });
    default:
      return undefined;
  }
}

function Sign({ item: { orderType, restaurantProfileUrl } }: Props) {
  switch (orderType) {
    case 'pointsConversion':
      return (
        <View style={[styles.sign, { backgroundColor: colors.success }]}>
          <Icon name="wallet" size={30} color={colors.white} />
        </View>
      );
    case 'provider':
      return (
        <View style={[styles.sign, { backgroundColor: colors.primary }]}>
          <Icon name="briefcase-outline" size={30} color={colors.white} />
        </View>
      );
    case 'parcel':
      return (
        <View style={[styles.sign, { backgroundColor: colors.background }]}>
          <Picture source={boxImage} fit="contain" style={styles.box} />
        </View>
      );
    default:
      return (
        <Picture
          source={restaurantProfileUrl}
          fallback={restPlaceholder}
          priority="high"
          style={styles.sign}
        />
      );
  }
}

export const rewardCardStyle = {
  marginTop: 12,
  marginHorizontal: 16,
  padding: 12,
  gap: 10,
  backgroundColor: colors.white,
  borderWidth: 1,
  borderColor: colors.mutedBorder,
  borderRadius: borderRadius.xl,
} as const;

const SIGN = 64;

const styles = StyleSheet.create({
  head: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  main: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  sign: {
    width: SIGN,
    height: SIGN,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: borderRadius.xl,
  },
  box: { width: 40, height: 40 },
  texts: { flex: 1, gap: 2 },
  title: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  muted: { color: colors.textMuted, fontSize: fontSizes.sm },
  amount: { fontFamily: fonts.semiBold, fontSize: fontSizes.base },
});
