import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { Container } from '@/core/ui/Container';
import { CustomText } from '@/core/ui/CustomText';
import { Header } from '@/core/ui/Header';
import { Loaded } from '@/core/ui/Loaded';
import { PullToRefresh } from '@/core/ui/PullToRefresh';
import { useAppNavigation, useParams } from '@/core/utils/routes';
import { formatDate } from '@/core/utils/times';
import { DetailsCard } from './components/details/DetailsCard';
import { InformationCard } from './components/details/InformationCard';
import { ItemLines } from './components/details/ItemLines';
import { PriceBreakdown } from './components/details/PriceBreakdown';
import { TransactionHead } from './components/details/TransactionHead';
import { TransactionNotes } from './components/details/TransactionNotes';
import { useGetTransactionDetailsQuery, type WalletTransactionDetail } from './transactionsApi';

/** One wallet transaction with the order it was for. */
export function TransactionDetails() {
  const { id } = useParams('TransactionDetails');
  const t = useTranslate();
  const navigation = useAppNavigation();
  const { bottom } = useSafeAreaInsets();
  const query = useGetTransactionDetailsQuery(id);
  const { isRefetching, refetch } = query;

  return (
    <Container>
      <Header heading={t('transactionDetails.heading')} showBackIcon onBackPress={navigation.goBack} />
      <Loaded
        query={query}
        failed={t('transactionDetails.loadError')}
        retryText={t('transactionDetails.retry')}
      >
        {(details) => (
          <ScrollView
            refreshControl={<PullToRefresh refreshing={isRefetching} onRefresh={refetch} />}
            contentContainerStyle={[styles.content, { paddingBottom: bottom + 16 }]}
          >
            <Details details={details} />
          </ScrollView>
        )}
      </Loaded>
    </Container>
  );
}

function Details({ details }: { details: WalletTransactionDetail }) {
  const t = useTranslate();
  const { orderType } = details;
  const menuData = details.menuData ?? [];
  const deletedMenuData = details.deletedMenuData ?? [];
  return (
    <>
      <TransactionHead details={details} />
      <TransactionNotes details={details} />
      {orderType === 'provider' && (
        <InformationCard
          title="Service Details"
          rows={[
            ['Service Name', details.serviceName],
            ['Service Provider', details.providerName],
            ['Service Address', details.address],
            ['Booking Time', formatDate(details.bookingTime, TIME)],
          ]}
        />
      )}
      {menuData.length > 0 && (
        <DetailsCard title="Order Items">
          <ItemLines lines={menuData} />
        </DetailsCard>
      )}
      {orderType === 'parcel' && (
        <>
          <Party
            title={t('transactionDetails.senderDetails')}
            name={details.senderName}
            address={details.senderAddress}
          />
          <Party
            title={t('transactionDetails.recipientDetails')}
            name={details.recipientName}
            address={details.recipientAddress}
          />
        </>
      )}
      <PriceBreakdown details={details} />
      {deletedMenuData.length > 0 && (
        <DetailsCard title={t('transactionDetails.removedItemsTitle')}>
          <CustomText style={styles.text}>{t('transactionDetails.removedItemsInfo')}</CustomText>
          <ItemLines lines={deletedMenuData} areRemoved />
        </DetailsCard>
      )}
      <InformationCard
        title="Order Information"
        rows={[
          ['Order ID', details.orderId?.toString()],
          [t('transactionDetails.deliveredAt'), formatDate(details.deliveredAt, TIME)],
          [t('transactionDetails.deliveredBy'), details.deliveredBy],
          [t('transactionDetails.paymentMethod'), details.paymentMethodName],
        ]}
      />
    </>
  );
}

type PartyProps = { title: string; name?: string | null; address?: string | null };

/** Sender or recipient of a parcel. */
function Party({ title, name, address }: PartyProps) {
  if (!name || !address) return null;
  return (
    <DetailsCard title={title} style={styles.party}>
      <CustomText style={styles.name}>{name}</CustomText>
      <CustomText style={styles.text}>{address}</CustomText>
    </DetailsCard>
  );
}

const TIME = 'dd MMMM yyyy, hh:mm a';

const styles = StyleSheet.create({
  content: { padding: 16, gap: 12 },
  party: { gap: 6 },
  name: { color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.base },
  text: { color: colors.muted, fontSize: fontSizes.base, lineHeight: 19 },
});
