import { StyleSheet, View } from 'react-native';
import { handleApiError } from '@/core/api/handleApiError';
import { useUserId } from '@/core/store/currentUser';
import { ActivityModal } from '@/core/ui/ActivityModal';
import { ExpressAddressOption } from '@/core/ui/ExpressAddressOption';
import { HomeHeader } from '@/core/ui/HomeHeader';
import { PanelPage } from '@/core/ui/PanelPage';
import { PointsRow } from '@/core/ui/PointsRow';
import { ScreenFooter } from '@/core/ui/ScreenFooter';
import { ScreenScroll } from '@/core/ui/ScreenScroll';
import { TotalRow } from '@/core/ui/TotalRow';
import { ValueRow } from '@/core/ui/ValueRow';
import { ringgit } from '@/core/utils/money';
import { ExpressPaymentOption } from '@/features/payments/ExpressPaymentOption';
import { usePrice } from '@/features/payments/usePrice';
import { fixedCost, toCostRequest } from './components/checkout/bookingDraft';
import { useBooking } from './components/checkout/useBooking';
import { cardStyles } from './components/details/cardStyles';
import { useDraft } from './components/useDraft';
import { calculateServiceCost } from './placingApi';

/** Second step of a booking: its price and the payment. The first step is `PreCheckout`. */
export function ServiceCheckout() {
  const { draft, change } = useDraft();
  const { address, paymentMethod, usePoints, orderPrice } = draft;
  const booking = toCostRequest(draft, useUserId());
  const { price, isPending, isReadable, confirmPrice, refresh } = usePrice({
    request: { booking },
    ask: orderPrice === null ? async ({ booking }) => booking && calculateServiceCost(booking) : null,
    totalOf: ({ totalPrice }) => totalPrice,
    initialPrice: fixedCost(orderPrice),
    tell: (failure) => handleApiError(failure, 'Failed to calculate cost'),
    isPaused: booking === null,
  });
  const { book, isPaying, canLeave } = useBooking({ confirmPrice, refresh });

  return (
    <PanelPage header={<HomeHeader currentStep={2} />}>
      <ScreenScroll contentContainerStyle={styles.page}>
        <View style={cardStyles.card}>
          <ExpressAddressOption title="Service Address" address={address} />
          <View style={cardStyles.line} />
          <ExpressPaymentOption
            kind="booking"
            payment={paymentMethod}
            onChoose={(code) => change({ paymentMethod: code })}
            usesDialog
          />
        </View>
        <View style={cardStyles.card}>
          <ValueRow label="Subtotal" value={ringgit(price.orderPrice)} />
          <PointsRow value={usePoints} onChange={(value) => change({ usePoints: value })} />
          {Boolean(price.priceByRedeemedPoints) && (
            <ValueRow label="Zavito point discounts" value={`-${ringgit(price.priceByRedeemedPoints)}`} />
          )}
          <TotalRow label="Total" note="Tax included, where applicable" total={price.totalPrice} />
        </View>
      </ScreenScroll>
      <ScreenFooter
        primaryLabel="Checkout"
        loading={isPending || isPaying || !isReadable}
        onPrimaryPress={book}
      />
      <ActivityModal isVisible={isPending || isPaying} canLeave={canLeave} isSimple />
    </PanelPage>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16, gap: 16 },
});
