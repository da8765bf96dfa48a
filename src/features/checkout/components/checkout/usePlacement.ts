import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { cacheKeys } from '@/core/api/cacheKeys';
import { queryClient } from '@/core/api/queryClient';
import { Refusal } from '@/core/api/Refusal';
import { useTranslate } from '@/core/i18n/useTranslate';
import { clearCheckout } from '@/core/store/checkoutSlice';
import { useUserId } from '@/core/store/currentUser';
import { store, useAppSelector } from '@/core/store/store';
import { orderPayment, type PaymentHandler } from '@/core/utils/paymentMethods';
import { RatingService } from '@/core/utils/RatingService';
import { useAppNavigation, useParams } from '@/core/utils/routes';
import { showToast } from '@/core/utils/showToast';
import { orderPlaced, refreshCarts } from '@/features/restaurant/localOrderApi';
import type { Payment } from '@/features/wallet/runPayment';
import { usePayment } from '@/features/wallet/usePayment';
import { isLater, toOrderPayload } from '../../foodBasket';
import { checkRestaurantStatus, fetchOngoingOrderIds, isPlaced, placeOrder } from '../../placingApi';
import type { FoodCostReply, FoodCostRequest, FoodOrderPayload } from '../../types';
import { closedText } from './orderObstacle';

const ONLINE = 2;

/**
 * Orders that may have been placed, because the answer got lost, by the `id` of their checkout. Kept when the
 * customer leaves the checkout. The value has the orders that were ongoing before, to recognise the new one.
 */
const unheard = new Map<number, number[]>();

/**
 * Pays for an order, places it and opens its tracking. `refreshPrice` is called when the backend refuses,
 * because something about the order has changed.
 */
export function usePlacement(refreshPrice: () => void) {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const { id, reOrder = false, restaurantInfo } = useParams('FoodCheckout');
  const restaurantId = restaurantInfo.id;
  const userId = useUserId();
  const { scheduledTime, userAddress, isSelfPickup, paymentMethod } = useAppSelector(
    ({ checkout }) => checkout,
  );
  const isInFront = useIsFocused();
  const [placedId, setPlacedId] = useState<number | null>(null);
  /** Read before an earlier order is placed again. */
  const ongoingBefore = useRef<number[]>([]);

  const notStarted = {
    failed: 'Failed to process payment. Please try again.',
    refused: t('confirmOrder.payment.errors.initFailed'),
  };
  const verb = reOrder ? 'create' : 'place';

  const { start, pay, isPaying } = usePayment<FoodOrderPayload, number>({
    kind: 'food',
    request: placeOrder,
    texts: {
      preparation: {
        failed: 'Failed to place order. Please try again.',
        refused: 'Failed to check restaurant status. Please try again.',
      },
      intent: notStarted,
      cardSetup: notStarted.refused,
      card: 'Payment was cancelled or failed',
      platformPay: t('confirmOrder.payment.errors.failed'),
      tempOrder: notStarted,
      purchase: { failed: `Failed to ${verb} order. Please try again.`, refused: `Failed to ${verb} order` },
      paidPurchase: {
        failed: 'Failed to submit order. Please try again.',
        refused: 'Failed to submit order',
      },
    },
    onDone: (orderId, order) =>
      finish(orderId, { placedAt: order.restaurantId, wasCart: order.orderId !== null }),
    onFailure({ step, failure }) {
      if (step !== 'purchase' && step !== 'paidPurchase') return;
      if (failure instanceof Refusal) {
        refreshPrice();
      } else {
        if (step === 'purchase' || !reOrder) unheard.set(id, ongoingBefore.current);
        refreshCarts(restaurantId);
      }
      reloadCart();
    },
  });

  /** For the confirmation below, which comes back to the front when a dish has run out. */
  function reloadCart() {
    if (!reOrder) queryClient.invalidateQueries({ queryKey: cacheKeys.orderDetails(id) });
  }

  function finish(orderId: number, { placedAt, wasCart }: { placedAt: number; wasCart: boolean }) {
    // The customer may have started another order meanwhile.
    if (store.getState().checkout.restaurantId === placedAt) store.dispatch(clearCheckout());
    // The tracking must not show the old cart.
    queryClient.removeQueries({ queryKey: cacheKeys.orderDetails(orderId) });
    orderPlaced(placedAt, { wasCart });
    RatingService.trackPositiveAction();
    setPlacedId(orderId);
  }

  const openTracking = useEffectEvent((orderId: number) => {
    const orders = { name: 'Main', params: { screen: 'Orders' } } as const;
    navigation.reset({ index: 1, routes: [orders, { name: 'TrackOrder', params: { id: orderId } }] });
  });
  useEffect(() => {
    if (placedId !== null && isInFront) openTracking(placedId);
  }, [placedId, isInFront]);

  /** After a lost answer, first checks whether the order exists, so that it is not placed twice. */
  const begin = (goOn: () => void) =>
    start(async () => {
      const before = unheard.get(id);
      if (!before) return goOn();
      let isMissing = false;
      await pay(async () => {
        const orderId = await findPlaced(before);
        unheard.delete(id);
        isMissing = orderId === undefined;
        if (orderId !== undefined) finish(orderId, { placedAt: restaurantId, wasCart: !reOrder });
        return null;
      });
      if (isMissing) goOn();
    });

  async function findPlaced(before: number[]): Promise<number | undefined> {
    if (!reOrder) return (await isPlaced(id)) ? id : undefined;
    const ongoing = await fetchOngoingOrderIds(userId, restaurantId);
    return ongoing.find((orderId) => !before.includes(orderId));
  }

  /** The price is confirmed at the last moment: dishes, points and vouchers may have changed since. */
  const place = (priced: FoodCostRequest, confirmPrice: () => Promise<FoodCostReply | null>) =>
    pay(async () => {
      if (!paymentMethod) return null;
      const [status, price] = await Promise.all([
        isLater(scheduledTime) ? null : checkRestaurantStatus(restaurantId),
        confirmPrice(),
      ]);
      const closed = status && closedText(status, isSelfPickup, t);
      if (closed) showToast('error', t('common.error'), closed);
      if (!price) reloadCart();
      if (closed || !price) return null;
      const { method, ...paymentType } = orderPayment(paymentMethod);
      if (reOrder && paymentType.paymentTypeId !== ONLINE) {
        ongoingBefore.current = await fetchOngoingOrderIds(userId, restaurantId);
      }
      const addressId = userAddress?.addressId ?? null;
      const order = (razorPayOrderId: string | null) =>
        toOrderPayload(priced, { slot: scheduledTime, addressId, ...paymentType, razorPayOrderId });
      return toPayment(method, price.totalPayable, order);
    });

  return { begin, place, isPlacing: isPaying };
}

function toPayment(
  method: PaymentHandler,
  amount: number,
  order: Payment<FoodOrderPayload>['purchase'],
): Payment<FoodOrderPayload> {
  const unpaid = order(null);
  return {
    method,
    amount,
    purchase: order,
    sheet: { merchantName: 'zavito', countryCode: 'MY', label: 'Order Payment' },
    bank: {
      metaData: { order_type: 'food', order_id: unpaid.orderId, orderData: JSON.stringify(unpaid) },
      productDesc: 'Food Order Payment',
      orderType: 'food',
      droppedRoutes: ['FoodCheckout', 'ConfirmOrder', 'ConfirmOrderV2', 'MyCart', 'OrderCart'],
    },
  };
}
