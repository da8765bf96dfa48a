import { useIsFetching } from '@tanstack/react-query';
import { useState } from 'react';
import { cacheKeys } from '@/core/api/cacheKeys';
import { queryClient } from '@/core/api/queryClient';
import { refreshCarts } from '@/core/api/refresh';
import { useTranslate } from '@/core/i18n/useTranslate';
import { setCheckoutDetails } from '@/core/store/checkoutSlice';
import { store } from '@/core/store/store';
import { useAppNavigation, useParams } from '@/core/utils/routes';
import { showError } from '@/core/utils/showError';
import { formatDate } from '@/core/utils/times';
import { textOfLines } from '@/features/restaurant/cartLines';
import { type Pay, usePayment } from '@/features/wallet/usePayment';
import { isLater, toOrderPayload } from '../../foodBasket';
import { checkRestaurantStatus, foodSale } from '../../placingApi';
import type { FoodCostReply, FoodCostRequest, FoodPurchase } from '../../types';
import { useCheckout } from '../../useCheckout';
import { isStillPossible } from './isStillPossible';
import { closedText } from './orderObstacle';
import { trackingOf } from './trackingOf';

/**
 * Pays for an order, places it and opens its tracking. `refreshPrice` is called when the backend refuses,
 * because something about the order has changed.
 */
export function usePlacement(refreshPrice: () => void) {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const { id, reOrder = false, restaurantInfo, orderDetails } = useParams('FoodCheckout');
  const restaurantId = restaurantInfo.id;
  const lines = orderDetails.menuItems;
  const { scheduledDate, scheduledTime, userAddress, isSelfPickup, paymentMethod } = useCheckout();
  const [isBought, setIsBought] = useState(false);
  const notStarted = {
    failed: 'Failed to process payment. Please try again.',
    refused: t('confirmOrder.payment.errors.initFailed'),
  };
  const isPaidFirst = paymentMethod !== 'COD' && paymentMethod !== 'wallet';
  const verb = isPaidFirst ? 'submit' : reOrder ? 'create' : 'place';

  const { press, isPaying, canLeave } = usePayment({
    sale: {
      ...foodSale,
      onBought(purchase, newId) {
        // This checkout may still order it once more.
        if (purchase.earlierId !== id) leadToOrder(purchase.earlierId, newId);
        return foodSale.onBought?.(purchase, newId);
      },
    },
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
      purchase: `Failed to ${verb} order`,
    },
    onPressedBought({ earlierId }, newId) {
      setIsBought(true);
      leadToOrder(earlierId, newId);
    },
    leave: ({ body: order }, newId) => navigation.reset(trackingOf(order.orderId ?? newId)),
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
  function begin(priced: FoodCostRequest, goOn: (pay: Pay<FoodPurchase>) => void) {
    const { orderType, voucherCodeId, isRedeemedPoint, riderTip } = priced;
    const to = isSelfPickup ? null : userAddress?.addressId;
    const when = [scheduledDate, scheduledTime?.timeSlot];
    const details = [textOfLines(lines), orderType, to, when, voucherCodeId, isRedeemedPoint, riderTip];
    const place = isSelfPickup ? 'self-pickup' : userAddress?.address;
    const time = isLater(scheduledTime) && formatDate(scheduledTime.slotISODate, 'MMM dd, yyyy hh:mm a');
    const words = `${restaurantInfo.name} (${[place, time].filter(Boolean).join(', ')})`;
    press({ id: [reOrder, id], words, isUnique: !reOrder, details }, goOn);
  }

  const place = (
    pay: Pay<FoodPurchase>,
    priced: FoodCostRequest,
    confirmPrice: () => Promise<FoodCostReply | null>,
  ) =>
    pay(async () => {
      if (!paymentMethod) return null;
      const addressId = userAddress?.addressId ?? null;
      const body = toOrderPayload(priced, { slot: scheduledTime, addressId });
      return {
        method: paymentMethod,
        purchase: { body, earlierId: reOrder ? id : null },
        confirmPrice: () => confirmOrder(confirmPrice),
      };
    });

  /** Everything is checked at the last moment: dishes, times, points and vouchers may have changed since. */
  async function confirmOrder(confirmPrice: () => Promise<FoodCostReply | null>): Promise<number | null> {
    const [status, price, isPossible] = await Promise.all([
      isLater(scheduledTime) ? null : checkRestaurantStatus(restaurantId),
      confirmPrice(),
      isStillPossible({
        cartId: reOrder ? null : id,
        restaurantId,
        time: { scheduledDate, scheduledTime },
        lines,
      }),
    ]);
    const closed = status && closedText(status, isSelfPickup, t);
    if (closed) showError(closed);
    if (!price || !isPossible) reloadOrder();
    return closed || !price || !isPossible ? null : price.totalPayable;
  }

  return {
    begin,
    place,
    isPlacing: isPaying,
    canLeave,
    /** The tracking opens as soon as the customer comes back to the checkout. */
    isBought,
    isReloading: ofOrder + ofTimes > 0,
  };
}

/** Where an earlier order is about to be placed again, its new order opens as soon as the customer comes back. */
function leadToOrder(earlierId: number | null, newId: number | undefined): void {
  if (!earlierId || !newId) return;
  store.dispatch(setCheckoutDetails({ orderId: earlierId, confirmedDishes: null, placedAs: newId }));
}
