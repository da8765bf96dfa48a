import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import noTransactions from '@/assets/visuals/noTransactions.webp';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { useAppSelector } from '@/core/store/store';
import { Container } from '@/core/ui/Container';
import { CustomText } from '@/core/ui/CustomText';
import { EmptyState } from '@/core/ui/EmptyState';
import { ErrorState } from '@/core/ui/ErrorState';
import { Header } from '@/core/ui/Header';
import { Icon } from '@/core/ui/Icon';
import { Loading } from '@/core/ui/Loading';
import { Press } from '@/core/ui/Press';
import { PullToRefresh } from '@/core/ui/PullToRefresh';
import { Repeat } from '@/core/ui/Repeat';
import { isBruneiCountry } from '@/core/utils/appCountry';
import { useAppNavigation } from '@/core/utils/routes';
import { BillingOptions } from './components/BillingOptions';
import { ConvertRewardsModal } from './components/rewards/ConvertRewardsModal';
import { TransactionCard } from './components/transactions/TransactionCard';
import { TransactionCardSkeleton } from './components/transactions/TransactionCardSkeleton';
import { useMembersOnly } from './components/useMembersOnly';
import { VoucherLink } from './components/VoucherLink';
import { WalletCard } from './WalletCard';
import { useGetWalletAmountQuery } from './walletApi';

const SHOWN = 5;

/** A main tab: balance, top-up, bills and the latest transactions. */
export function Wallet() {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const membersOnly = useMembersOnly();
  const userId = useAppSelector(({ auth }) => auth.user?.id);
  const isBrunei = useAppSelector(({ auth }) => isBruneiCountry(auth.appCountryCode));
  const { data: amount, isLoading, isRefetching, refetch } = useGetWalletAmountQuery(userId);
  const [isConverting, setIsConverting] = useState(false);

  function renderTransactions() {
    if (isLoading) {
      return (
        <Loading>
          <Repeat times={3}>
            <TransactionCardSkeleton />
          </Repeat>
        </Loading>
      );
    }
    if (!amount) {
      return (
        <ErrorState
          message={t('transactionHistory.errorMessage')}
          retryText={t('transactionHistory.retry')}
          onRetry={refetch}
        />
      );
    }
    const latest = amount.recent_transctions?.slice(0, SHOWN) ?? [];
    if (latest.length === 0)
      return <EmptyState picture={noTransactions} title={t('wallet.noTransactions')} />;
    return (
      <View>
        <View style={styles.heading}>
          <CustomText role="heading" style={styles.title}>
            {t('wallet.transactionHistory')}
          </CustomText>
          <Press hitSlop={12} onPress={() => navigation.navigate('Transactions')}>
            <CustomText style={styles.viewAll}>{t('wallet.viewAll')}</CustomText>
          </Press>
        </View>
        {latest.map((transaction) => (
          <TransactionCard key={transaction.id} transaction={transaction} />
        ))}
      </View>
    );
  }

  return (
    <Container>
      <Header heading={t('wallet.header')} />
      <ScrollView
        refreshControl={<PullToRefresh refreshing={isRefetching} onRefresh={refetch} />}
        contentContainerStyle={styles.content}
      >
        <WalletCard onConvertPress={() => setIsConverting(true)} />
        <VoucherLink onPress={membersOnly(() => navigation.navigate('RedeemVoucher'))} />
        {!isBrunei && <BillingOptions />}
        {renderTransactions()}
      </ScrollView>
      <Press onPress={membersOnly(() => navigation.navigate('Topup'))} style={styles.topUp}>
        <Icon name="wallet-plus" size={20} color={colors.white} />
        <CustomText style={styles.topUpText}>{t('wallet.fabButton.tooltip')}</CustomText>
      </Press>
      <ConvertRewardsModal visible={isConverting} onClose={() => setIsConverting(false)} />
    </Container>
  );
}

const styles = StyleSheet.create({
  /** The last row can be scrolled clear of the button. */
  content: { flexGrow: 1, paddingTop: 12, paddingBottom: 88, gap: 16 },
  heading: {
    marginHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  title: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.lg },
  viewAll: { color: colors.primary, fontFamily: fonts.medium, fontSize: fontSizes.base },
  topUp: {
    position: 'absolute',
    right: 16,
    bottom: 16,
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 20,
    backgroundColor: colors.primary,
    borderRadius: 24,
    boxShadow: `0 4px 12px ${colors.primary}59`,
  },
  topUpText: { color: colors.white, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
});
