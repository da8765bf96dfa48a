import { useIsFetching } from '@tanstack/react-query';
import { cacheKeys } from '@/core/api/cacheKeys';
import { queryClient } from '@/core/api/queryClient';
import { useTranslate } from '@/core/i18n/useTranslate';
import { clearCheckout } from '@/core/store/checkoutSlice';
import { store, useAppSelector } from '@/core/store/store';
import { RatingService } from '@/core/utils/RatingService';
import { useAppNavigation, useParams } from '@/core/utils/routes';
import { showToast } from '@/core/utils/showToast';
import { orderPlaced, refreshCarts } from '@/features/restaurant/localOrderApi';
import { type Pay, usePayment } from '@/features/wallet/usePayment';
import { isLater, toOrderPayload } from '../../foodBasket';
import {
  checkRestaurantStatus,
  findOrders,
  hasOrderEnded,
  hasSameDishes,
  placeOrder,
} from '../../placingApi';
import type { FoodCostReply, FoodCostRequest, FoodPurchase } from '../../types';
import { closedText } from './orderObstacle';

/**
 * Pays for an order, places it and opens its tracking. `refreshPrice` is called when the backend refuses,
 * because something about the order has changed.
 */
export function usePlacement(refreshPrice: () => void) {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const { id, reOrder = false, restaurantInfo } = useParams('FoodCheckout');
  const restaurantId = restaurantInfo.id;
  const { scheduledTime, userAddress, isSelfPickup, paymentMethod } = useAppSelector(
    ({ checkout }) => checkout,
  );
  const notStarted = {
    failed: 'Failed to process payment. Please try again.',
    refused: t('confirmOrder.payment.errors.initFailed'),
  };
  const isPaidFirst = paymentMethod !== 'COD' && paymentMethod !== 'wallet';
  const verb = isPaidFirst ? 'submit' : reOrder ? 'create' : 'place';

  const { press, isPaying } = usePayment({
    kind: 'food',
    request: placeOrder,
    search: { list: findOrders, isSame: hasSameDishes, hasEnded: hasOrderEnded },
    labels: { applePay: 'Order Payment', bank: 'Food Order Payment' },
    closedAtBank: ['FoodCheckout', 'ConfirmOrder', 'ConfirmOrderV2', 'MyCart', 'OrderCart'],
    texts: {
      preparation: {
        failed: 'Failed to place order. Please try again.',
        refused: 'Failed to check restaurant status. Please try again.',
      },
      payment: notStarted,
      cardSetup: notStarted.refused,
      card: 'Payment was cancelled or failed',
      platformPay: t('confirmOrder.payment.errors.failed'),
      purchase: { failed: `Failed to ${verb} order. Please try again.`, refused: `Failed to ${verb} order` },
    },
    onBought({ body: order }, newId) {
      // The tracking must not show the old cart.
      queryClient.removeQueries({ queryKey: cacheKeys.orderDetails(order.orderId ?? newId ?? 0) });
      orderPlaced(order.restaurantId, { wasCart: order.orderId !== null });
      RatingService.trackPositiveAction();
    },
    onPressedBought({ body: order }) {
      // The customer may have started another order meanwhile.
      if (store.getState().checkout.restaurantId === order.restaurantId) store.dispatch(clearCheckout());
    },
    leave({ body: order }, newId) {
      const orders = { name: 'Main', params: { screen: 'Orders' } } as const;
      const tracking = { name: 'TrackOrder', params: { id: order.orderId ?? newId } } as const;
      navigation.reset({ index: 1, routes: [orders, tracking] });
    },
    reload() {
      refreshPrice();
      refreshCarts(restaurantId);
      reloadOrder();
    },
  });

  /** For the confirmation below, which comes back to the front when something no longer fits. */
  function reloadOrder() {
    queryClient.invalidateQueries({ queryKey: cacheKeys.orderDetails(id) });
    queryClient.invalidateQueries({ queryKey: cacheKeys.scheduledDays(restaurantId) });
  }

  // Until everything is loaded, the next press could pay for the same refusal.
  const ofOrder = useIsFetching({ queryKey: cacheKeys.orderDetails(id) });
  const ofTimes = useIsFetching({ queryKey: cacheKeys.scheduledDays(restaurantId) });

  /** Settles earlier payments. `goOn` asks the customer what there is to ask, and then calls `place`. */
  const begin = (goOn: (pay: Pay<FoodPurchase>) => void) =>
    press({ id: [reOrder, id], words: restaurantInfo.name, isUnique: !reOrder }, goOn);

  /** The price is confirmed at the last moment: dishes, points and vouchers may have changed since. */
  const place = (
    pay: Pay<FoodPurchase>,
    priced: FoodCostRequest,
    confirmPrice: () => Promise<FoodCostReply | null>,
  ) =>
    pay(async () => {
      if (!paymentMethod) return null;
      const [status, price] = await Promise.all([
        isLater(scheduledTime) ? null : checkRestaurantStatus(restaurantId),
        confirmPrice(),
      ]);
      const closed = status && closedText(status, isSelfPickup, t);
      if (closed) showToast('error', t('common.error'), closed);
      if (!price) reloadOrder();
      if (closed || !price) return null;
      const addressId = userAddress?.addressId ?? null;
      return {
        method: paymentMethod,
        amount: price.totalPayable,
        purchase: { body: toOrderPayload(priced, { slot: scheduledTime, addressId }) },
      };
    });

  return { begin, place, isPlacing: isPaying, isReloading: ofOrder + ofTimes > 0 };
}
