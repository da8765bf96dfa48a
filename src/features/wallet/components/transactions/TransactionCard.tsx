import { StyleSheet, View } from 'react-native';
import boxImage from '@/assets/visuals/boxImage.png';
import restPlaceholder from '@/assets/visuals/restPlaceholder.webp';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { CustomText } from '@/core/ui/CustomText';
import { disc } from '@/core/ui/disc';
import { Icon, type IconName } from '@/core/ui/Icon';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { ringgit } from '@/core/utils/money';
import { useAppNavigation } from '@/core/utils/routes';
import { formatDate } from '@/core/utils/times';
import { capitalizeSentences } from '@/core/utils/words';
import type { WalletTransaction } from '../../walletApi';
import { transactionTitle } from './transactionTitle';

type Props = { transaction: WalletTransaction };

/** A row of the wallet's history. If it belongs to an order, a press opens its details. */
export function TransactionCard({ transaction }: Props) {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const { id, type, amount, dateAdded, orderId, messageForAdmin } = transaction;
  const note = capitalizeSentences(messageForAdmin?.trim());

  const row = (
    <>
      <Sign transaction={transaction} />
      <View style={styles.texts}>
        <CustomText numberOfLines={2} style={styles.title}>
          {transactionTitle(transaction, t)}
        </CustomText>
        {note ? <CustomText style={styles.note}>{note}</CustomText> : null}
        <CustomText style={styles.date}>{formatDate(dateAdded, 'dd MMM yy, hh:mm a')}</CustomText>
      </View>
      <CustomText style={styles.amount}>{`${type === 'credit' ? '+' : '-'} ${ringgit(amount)}`}</CustomText>
    </>
  );
  if (!orderId) {
    return (
      <View style={transactionCardStyle}>
        {row}
        <View style={styles.chevron} />
      </View>
    );
  }
  return (
    <Press onPress={() => navigation.navigate('TransactionDetails', { id })} style={transactionCardStyle}>
      {row}
      <Icon name="chevron-right" size={20} color={colors.textMuted} style={styles.chevron} />
    </Press>
  );
}

function Sign({ transaction: { orderType, restaurantProfileUrl } }: Props) {
  if (orderType === 'parcel') {
    return (
      <View style={[styles.sign, { backgroundColor: colors.background }]}>
        <Picture source={boxImage} fit="contain" style={styles.box} />
      </View>
    );
  }
  if (restaurantProfileUrl && orderType !== 'provider') {
    return (
      <Picture source={restaurantProfileUrl} fallback={restPlaceholder} priority="high" style={styles.sign} />
    );
  }
  const icon: IconName = orderType === 'provider' ? 'briefcase-outline' : 'lightning-bolt';
  return (
    <View style={[styles.sign, { backgroundColor: colors.primary }]}>
      <Icon name={icon} size={22} color={colors.white} />
    </View>
  );
}

export const transactionCardStyle = {
  marginTop: 8,
  marginHorizontal: 16,
  padding: 12,
  flexDirection: 'row',
  alignItems: 'center',
  gap: 12,
  backgroundColor: colors.white,
  borderWidth: 1,
  borderColor: colors.mutedBorder,
  borderRadius: borderRadius.xl,
} as const;

const SIGN = 44;

const styles = StyleSheet.create({
  sign: disc(SIGN),
  box: { width: 26, height: 26 },
  texts: { flex: 1, gap: 2 },
  title: { color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.base },
  note: { color: colors.muted, fontSize: fontSizes.sm },
  date: { color: colors.textMuted, fontSize: fontSizes.sm },
  amount: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  /** Kept free where there is none, so that the amounts stand in line. */
  chevron: { width: 20, marginHorizontal: -6 },
});
