import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { cardFrame } from '@/core/ui/cardFrame';
import { Icon } from '@/core/ui/Icon';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { ringgit } from '@/core/utils/money';
import { useAppNavigation } from '@/core/utils/routes';
import { billingTopupTypeMap } from '@/core/utils/statusLabels';
import { formatDate } from '@/core/utils/times';
import { totalOf } from '../../totalOf';
import type { BillingTransaction } from '../../types';
import { PurchaseStatus } from './PurchaseStatus';

export function BillingAndTopupHistoryCard({ transaction }: { transaction: BillingTransaction }) {
  const navigation = useAppNavigation();
  const { id, transactionType, status, name, imageUrl, countryIcon, dateAdded } = transaction;
  return (
    <Press onPress={() => navigation.navigate('BillingAndTopupHistoryDetails', { id })} style={styles.card}>
      <View style={styles.head}>
        <CustomText style={styles.type}>{billingTopupTypeMap[transactionType]}</CustomText>
        <PurchaseStatus status={status} />
      </View>
      <View style={styles.body}>
        <Picture source={imageUrl || countryIcon} fit="contain" style={styles.picture} />
        <View style={styles.texts}>
          <CustomText style={styles.name}>{name}</CustomText>
          <CustomText style={styles.date}>{formatDate(dateAdded, 'dd MMM yyyy')}</CustomText>
        </View>
        <CustomText style={styles.amount}>{`- ${ringgit(totalOf(transaction))}`}</CustomText>
        <Icon name="chevron-right" size={20} color={colors.placeholder} />
      </View>
    </Press>
  );
}

const styles = StyleSheet.create({
  card: { ...cardFrame, marginBottom: 12 },
  head: {
    paddingHorizontal: 14,
    minHeight: 38,
    paddingVertical: 10,
    flexDirection: 'row',
    justifyContent: 'space-between',
    borderBottomWidth: 1,
    borderColor: colors.mutedBorder,
  },
  type: { color: colors.textMuted, fontFamily: fonts.medium, fontSize: fontSizes.xs, letterSpacing: 0.4 },
  body: { padding: 14, flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 48, height: 48 },
  texts: { flex: 1, gap: 3 },
  name: { color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.base },
  date: { color: colors.textMuted, fontSize: fontSizes.sm },
  amount: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
});
