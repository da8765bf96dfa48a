import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { ActivityLoaderAnimation } from '@/core/ui/ActivityLoaderAnimation';
import { Container } from '@/core/ui/Container';
import { CustomText } from '@/core/ui/CustomText';
import { cardFrame } from '@/core/ui/cardFrame';
import { ErrorState } from '@/core/ui/ErrorState';
import { Header } from '@/core/ui/Header';
import { Loaded } from '@/core/ui/Loaded';
import { Picture } from '@/core/ui/Picture';
import { PullToRefresh } from '@/core/ui/PullToRefresh';
import { ValueRow } from '@/core/ui/ValueRow';
import { isYes } from '@/core/utils/isYes';
import { ringgit } from '@/core/utils/money';
import { useAppNavigation, useParams } from '@/core/utils/routes';
import { billingTopupStatusMap } from '@/core/utils/statusLabels';
import { formatDate } from '@/core/utils/times';
import { InvoiceRow } from '@/features/orders/InvoiceRow';
import { useGetBillingAndTopupDetailsQuery } from './billsApi';
import { DetailSection } from './components/history/DetailSection';
import { PurchaseStatus } from './components/history/PurchaseStatus';
import { totalOf } from './totalOf';
import type { BillingTransaction } from './types';

/** One bill or top-up, from which its e-invoice can be asked for. */
export function BillingAndTopupHistoryDetails() {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const { bottom } = useSafeAreaInsets();
  const { id } = useParams('BillingAndTopupHistoryDetails');
  const query = useGetBillingAndTopupDetailsQuery(id);
  return (
    <Container>
      <Header
        heading={t('topupAndBillingTransactionDetails.heading')}
        showBackIcon
        onBackPress={navigation.goBack}
      />
      <Loaded
        query={query}
        skeleton={<ActivityLoaderAnimation useSimpleLoader />}
        failed={
          <ErrorState message="Failed to load details" retryText="Tap to retry" onRetry={query.refetch} />
        }
      >
        {(transaction) => (
          <ScrollView
            refreshControl={<PullToRefresh refreshing={query.isRefetching} onRefresh={query.refetch} />}
            contentContainerStyle={[styles.content, { paddingBottom: bottom + 16 }]}
          >
            <Details transaction={transaction} />
          </ScrollView>
        )}
      </Loaded>
    </Container>
  );
}

function Details({ transaction }: { transaction: BillingTransaction }) {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const { id, name, status, imageUrl, countryIcon, dateAdded, amount, convenienceFee } = transaction;
  const { paymentTypeName, phoneNumber, canRequestEinvoice } = transaction;
  const hasInvoice = isYes(canRequestEinvoice);
  const requestInvoice = () =>
    navigation.navigate('Einvoice', { orderId: id, order: transaction, orderType: 'billing' });

  return (
    <>
      <View style={styles.head}>
        <View style={styles.texts}>
          <CustomText style={styles.date}>{formatDate(dateAdded, 'dd MMMM yyyy, hh:mm a')}</CustomText>
          <CustomText style={styles.name}>{name}</CustomText>
          {billingTopupStatusMap[status] && (
            <View style={styles.badge}>
              <PurchaseStatus status={status} />
            </View>
          )}
        </View>
        <View style={styles.pictureBox}>
          <Picture source={imageUrl || countryIcon} fit="contain" style={styles.picture} />
        </View>
      </View>
      <DetailSection title={t('topupAndBillingTransactionDetails.paymentInformation')}>
        <ValueRow label={t('topupAndBillingTransactionDetails.orderId')} value={`#${id}`} />
        <ValueRow
          label={t('topupAndBillingTransactionDetails.paymentMethod')}
          value={paymentTypeName === 'vuzezuzed' ? 'vuzezuZed' : 'Online'}
        />
        {phoneNumber ? (
          <ValueRow label={t('topupAndBillingTransactionDetails.phoneNumber')} value={phoneNumber} />
        ) : null}
        {hasInvoice && <InvoiceRow onPress={requestInvoice} />}
      </DetailSection>
      <DetailSection title={t('topupAndBillingTransactionDetails.transactionSummary')}>
        <ValueRow label={t('topupAndBillingTransactionDetails.amount')} value={ringgit(amount)} />
        <ValueRow label={t('topupAndBillingTransactionDetails.feeCharges')} value={ringgit(convenienceFee)} />
      </DetailSection>
      <View style={styles.total}>
        <CustomText style={styles.name}>{t('topupAndBillingTransactionDetails.total')}</CustomText>
        <CustomText style={styles.amount}>{ringgit(totalOf(transaction))}</CustomText>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  content: { padding: 16, gap: 16 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, alignItems: 'flex-start', gap: 6 },
  date: { color: colors.textMuted, fontSize: fontSizes.sm },
  name: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.lg },
  badge: {
    paddingHorizontal: 10,
    paddingVertical: 3,
    backgroundColor: colors.card,
    borderRadius: borderRadius.full,
  },
  pictureBox: { ...cardFrame, width: 76, height: 76, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 52, height: 52 },
  total: {
    paddingTop: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderTopWidth: 1,
    borderColor: colors.line,
  },
  amount: { color: colors.success, fontFamily: fonts.semiBold, fontSize: fontSizes.xl },
});
