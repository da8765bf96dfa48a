import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSizes } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { useUserId } from '@/core/store/currentUser';
import { ActivityModal } from '@/core/ui/ActivityModal';
import { Container } from '@/core/ui/Container';
import { CustomText } from '@/core/ui/CustomText';
import { Header } from '@/core/ui/Header';
import { Icon } from '@/core/ui/Icon';
import { ScreenFooter } from '@/core/ui/ScreenFooter';
import { ScreenScroll } from '@/core/ui/ScreenScroll';
import { ringgit } from '@/core/utils/money';
import { useAppNavigation, useParams } from '@/core/utils/routes';
import { CheckoutCard } from './components/checkout/CheckoutCard';
import { DeliveryAddress } from './components/checkout/DeliveryAddress';
import { OrderSummary } from './components/checkout/OrderSummary';
import { PaymentOption } from './components/checkout/PaymentOption';
import { RiderTip } from './components/checkout/RiderTip';
import { useBackToConfirmation } from './components/checkout/useBackToConfirmation';
import { useDeliveryRoute } from './components/checkout/useDeliveryRoute';
import { useLostVoucher } from './components/checkout/useLostVoucher';
import { usePlacement } from './components/checkout/usePlacement';
import { isLater, toCostRequest } from './foodBasket';
import { orderDetailsQuery, useReloadOfChanges } from './orderDetailsApi';
import { useCheckout } from './useCheckout';
import { useFoodPrice } from './useFoodPrice';

/** Second step to an order: address, rider's tip and payment. The first step is `ConfirmOrderV2`. */
export function FoodCheckout() {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const { id, reOrder = false, restaurantInfo, orderDetails } = useParams('FoodCheckout');
  // The confirmation below has loaded it already. Later the restaurant may open.
  const order = useQuery({ ...orderDetailsQuery(id), refetchOnMount: false });
  const restaurant = order.data?.restaurantInfo ?? restaurantInfo;
  const checkout = useCheckout();
  const { isSelfPickup, userAddress, scheduledTime, voucher, usePoints } = checkout;
  const [riderTip, setRiderTip] = useState(0);

  const { route, isMeasuring, measureAgain } = useDeliveryRoute(
    restaurant,
    isSelfPickup ? null : userAddress,
  );
  const request = toCostRequest({
    orderId: reOrder ? null : id,
    restaurantId: restaurant.id,
    userId: useUserId(),
    lines: orderDetails.menuItems,
    voucherId: voucher?.id ?? null,
    usePoints,
    isSelfPickup,
    route,
    riderTip,
  });
  const { price, isPending, isReadable, isKnown, confirmPrice, refresh } = useFoodPrice({
    request,
    initialPrice: orderDetails,
    isPaused: isMeasuring || !checkout.isUnderWay,
  });
  const isVoucherUseless = useLostVoucher(orderDetails, isKnown ? price : null);
  const { placeOrder, endPlaced, isPaying, canLeave, isBought, isReloading } = usePlacement({
    request,
    confirmPrice,
    refresh,
    isVoucherUseless,
    restaurant,
    measureAgain,
  });
  useReloadOfChanges(id);
  useBackToConfirmation(order, isPaying || isBought, endPlaced);

  const action = t(
    isLater(scheduledTime) ? 'confirmOrder.buttons.scheduleOrder' : 'confirmOrder.buttons.placeOrder',
  );
  return (
    <Container>
      <Header heading={t('confirmOrder.checkout.heading')} showBackIcon onBackPress={navigation.goBack} />
      <ScreenScroll contentContainerStyle={styles.content}>
        <OrderSummary
          restaurant={restaurant}
          lines={orderDetails.menuItems}
          price={price}
          isSelfPickup={isSelfPickup}
          hasAddress={userAddress !== null}
        />
        {!isSelfPickup && <DeliveryAddress address={userAddress} />}
        {!isSelfPickup && <RiderTip tip={riderTip} onChange={setRiderTip} />}
        <CheckoutCard title={t('confirmOrder.checkout.paymentMethod')} place={3}>
          <PaymentOption />
          <View style={styles.secure}>
            <Icon name="shield-check-outline" size={16} color={colors.positive} />
            <CustomText style={styles.secureText}>SSL Secured · Safe & Encrypted</CustomText>
          </View>
        </CheckoutCard>
      </ScreenScroll>
      <ScreenFooter
        primaryLabel={`${action}  •  ${ringgit(price.totalPayable)}`}
        loading={isPending || isPaying || isReloading || !isReadable}
        disabled={restaurant.closureType === 'close_until_reopen'}
        onPrimaryPress={placeOrder}
      />
      <ActivityModal isVisible={isPaying} canLeave={canLeave} />
    </Container>
  );
}

const styles = StyleSheet.create({
  content: { padding: 16, gap: 16 },
  secure: {
    paddingTop: 14,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderTopWidth: 1,
    borderColor: colors.mutedBorder,
  },
  secureText: { color: colors.textMuted, fontSize: fontSizes.sm },
});
