import { StyleSheet, View } from 'react-native';
import noVouchers from '@/assets/visuals/noVouchers.webp';
import { useTranslate } from '@/core/i18n/useTranslate';
import { setCheckoutDetails } from '@/core/store/checkoutSlice';
import type { AppliedVoucher, Voucher } from '@/core/store/records';
import { useAppDispatch } from '@/core/store/store';
import { Container } from '@/core/ui/Container';
import { EmptyState } from '@/core/ui/EmptyState';
import { Header } from '@/core/ui/Header';
import { PagedList } from '@/core/ui/PagedList';
import { formatCurrency, ringgit } from '@/core/utils/money';
import { useAppNavigation, useCloseScreen, useParams } from '@/core/utils/routes';
import { showError } from '@/core/utils/showError';
import { hideToast } from '@/core/utils/showToast';
import { restaurantRoute } from '@/features/food/restaurantRoute';
import { DiscountCard } from './components/vouchers/DiscountCard';
import { VoucherCodeForm } from './components/vouchers/VoucherCodeForm';
import { missingToMinimum, toAppliedVoucher } from './voucherRules';
import { useGetVouchersQuery } from './vouchersApi';

/** The customer's vouchers. Opened from the checkout, a press picks one for the order. */
export function Discounts() {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const closeScreen = useCloseScreen();
  const { openFromCheckout, restaurantId = null, totalPayable = null } = useParams('Discounts');
  const query = useGetVouchersQuery(restaurantId);

  function apply(voucher: AppliedVoucher) {
    if (openFromCheckout) {
      dispatch(setCheckoutDetails({ order: openFromCheckout, voucher: toAppliedVoucher(voucher) }));
    }
    // It may still tell why another voucher was refused.
    hideToast();
    closeScreen();
  }

  function pick(voucher: Voucher) {
    const missing = missingToMinimum(voucher, totalPayable);
    if (!missing) return apply(voucher);
    const minimum = formatCurrency(voucher.minCartValue);
    const text = `This voucher requires a minimum order of RM ${minimum}. Add ${ringgit(missing)} more to use it.`;
    showError(text, { visibleFor: 5000 });
  }

  function open({ id, restaurantId, imageUrl }: Voucher) {
    if (restaurantId) navigation.navigate(restaurantRoute, { id: restaurantId, headerImage: imageUrl });
    else navigation.navigate('VoucherDetails', { id });
  }

  return (
    <Container>
      <Header
        heading={openFromCheckout ? t('discounts.addVoucher') : t('discounts.heading')}
        showBackIcon
        onBackPress={navigation.goBack}
      />
      {openFromCheckout && (
        <VoucherCodeForm totalPayable={totalPayable} onApply={apply} onRefuse={closeScreen} />
      )}
      <PagedList
        query={query}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <View style={styles.row}>
            <DiscountCard discount={item} onPress={() => (openFromCheckout ? pick(item) : open(item))} />
          </View>
        )}
        empty={<EmptyState picture={noVouchers} title={t('discounts.noRecords')} />}
        errorText={t('discounts.errorLoading')}
        retryText={t('discounts.retry')}
        contentContainerStyle={styles.list}
      />
    </Container>
  );
}

const styles = StyleSheet.create({
  list: { paddingVertical: 16 },
  row: { marginBottom: 12, alignItems: 'center' },
});
