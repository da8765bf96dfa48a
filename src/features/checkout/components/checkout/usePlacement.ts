import { useIsFetching } from '@tanstack/react-query';
import { useState } from 'react';
import { cacheKeys } from '@/core/api/cacheKeys';
import { queryClient } from '@/core/api/queryClient';
import { refreshCarts } from '@/core/api/refresh';
import { useTranslate } from '@/core/i18n/useTranslate';
import { identityOf, setCheckoutDetails } from '@/core/store/checkoutSlice';
import { store, useAppSelector } from '@/core/store/store';
import { isPaidWhenSent, orderPayment } from '@/core/utils/paymentMethods';
import { useAppNavigation, useParams } from '@/core/utils/routes';
import { showError } from '@/core/utils/showError';
import { useOneRun } from '@/core/utils/useOneRun';
import { usePayment } from '@/features/payments/usePayment';
import { usePaymentMethod } from '@/features/payments/usePaymentMethod';
import { forgetIfDeleted } from '@/features/profile/addressesApi';
import { noteCartUse } from '@/features/restaurant/localOrderApi';
import { isLater, toOrderPayload } from '../../foodBasket';
import { checkRestaurantStatus, foodSale } from '../../placingApi';
import type { FoodCostReply, FoodCostRequest, OrderRestaurant } from '../../types';
import { useCheckout } from '../../useCheckout';
import { useOrderQuestions } from '../../useOrderQuestions';
import { isStillPossible } from './isStillPossible';
import { closedText, findObstacle } from './orderObstacle';
import { subjectOf } from './subjectOf';
import { trackingOf } from './trackingOf';

type Options = {
  /** What was priced, and so what is ordered. */
  request: FoodCostRequest;
  confirmPrice: () => Promise<FoodCostReply | null>;
  refresh: () => void;
  isVoucherUseless: boolean;
  restaurant: OrderRestaurant;
  /** Finds the way to the customer, if it is not known yet. */
  measureAgain: () => void;
};

/** Asks what there is to ask, pays for the order, places it and opens its tracking. */
export function usePlacement(options: Options) {
  const { request, confirmPrice, refresh, isVoucherUseless, restaurant, measureAgain } = options;
  const t = useTranslate();
  const navigation = useAppNavigation();
  const { id, reOrder = false, orderDetails } = useParams('FoodCheckout');
  const lines = orderDetails.menuItems;
  const checkout = useCheckout();
  const { scheduledDate, scheduledTime, userAddress, isSelfPickup, choose } = checkout;
  const method = usePaymentMethod(checkout.paymentMethod)?.code;
  const { user, settings } = useAppSelector(({ auth }) => auth);
  const { askToVerifyPhone, askToConfirm } = useOrderQuestions();
  const [isBought, setIsBought] = useState(false);
  const addressCheck = useOneRun();
  const notStarted = {
    failed: 'Failed to process payment. Please try again.',
    refused: t('confirmOrder.payment.errors.initFailed'),
  };
  const isPaidFirst = method !== undefined && !isPaidWhenSent(orderPayment(method).method);
  const verb = isPaidFirst ? 'submit' : reOrder ? 'create' : 'place';

  const { press, endBought, isPaying, canLeave } = usePayment({
    sale: {
      ...foodSale,
      onBought(purchase, newId) {
        // What is finished on the way may have a checkout of its own below. This one may still order once more.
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
    reload(after) {
      const mayBePlaced = after === 'unanswered';
      choose({ mayBePlaced });
      // Only a cart shows whether it was placed.
      if (mayBePlaced && reOrder) return;
      if (!mayBePlaced) refresh();
      refreshCarts(restaurant.id);
      reloadOrder();
      if (user && userAddress) addressCheck.run(() => forgetIfDeleted(userAddress, user.id));
    },
  });

  const subject = () => ({ ...subjectOf({ id, reOrder, restaurant, lines, request, checkout }), method });

  function placeOrder() {
    noteCartUse(id);
    press(subject(), (pay) => {
      const limits = { restaurant, confirmed: orderDetails, user, settings };
      const obstacle = findObstacle({ ...checkout, method }, limits, t);
      if (obstacle === 'unverifiedPhone') return askToVerifyPhone();
      if (obstacle) return showError(obstacle.text, { visibleFor: obstacle.visibleFor });
      if (!isSelfPickup && request.distance === null) return measureAgain();
      askToConfirm(isSelfPickup, scheduledTime, () => pay(prepare));
    });
  }

  async function prepare() {
    if (!method) return null;
    choose({ mayBePlaced: false });
    // Its removal says why.
    if (isVoucherUseless) return null;
    const addressId = userAddress?.addressId ?? null;
    const body = toOrderPayload(request, { slot: scheduledTime, addressId });
    return { method, purchase: { body, earlierId: reOrder ? id : null }, confirmPrice: confirmOrder };
  }

  /** Everything is checked at the last moment: dishes, times, points and vouchers may have changed since. */
  async function confirmOrder(): Promise<number | null> {
    const time = { scheduledDate, scheduledTime };
    const [status, price, isPossible] = await Promise.all([
      isLater(scheduledTime) ? null : checkRestaurantStatus(restaurant.id),
      confirmPrice(),
      isStillPossible({ cartId: reOrder ? null : id, restaurantId: restaurant.id, time, lines }),
    ]);
    const closed = status && closedText(status, isSelfPickup, t);
    if (closed) showError(closed);
    if (!price || !isPossible) reloadOrder();
    if (closed || !price || !isPossible) return null;
    choose({ mayBePlaced: true });
    return price.totalPayable;
  }

  /** For the confirmation below, which comes back to the front when something no longer fits. */
  function reloadOrder() {
    queryClient.invalidateQueries({ queryKey: cacheKeys.orderDetails(id) });
    queryClient.invalidateQueries({ queryKey: cacheKeys.scheduledDays(restaurant.id) });
  }

  // Until everything is loaded, the next press could pay for the same refusal.
  const ofOrder = useIsFetching({ queryKey: cacheKeys.orderDetails(id) });
  const ofTimes = useIsFetching({ queryKey: cacheKeys.scheduledDays(restaurant.id) });

  return {
    placeOrder,
    /** For an order that was placed although its answer got lost. If it was placed elsewhere, only `leave` runs. */
    endPlaced: (leave: () => void) => endBought(subject(), leave),
    isPaying,
    canLeave,
    /** The tracking opens as soon as the customer comes back to the checkout. */
    isBought,
    isReloading: ofOrder + ofTimes > 0 || addressCheck.isRunning,
  };
}

/** Where an earlier order is about to be placed again, its new order opens as soon as the customer comes back. */
function leadToOrder(earlierId: number | null, newId: number | undefined): void {
  if (!earlierId || !newId) return;
  const order = identityOf(earlierId, true);
  store.dispatch(setCheckoutDetails({ order, confirmedDishes: null, placedAs: newId }));
}
