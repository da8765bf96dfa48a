import { cacheKeys } from '@/core/api/cacheKeys';
import { changeRecords } from '@/core/api/changeRecords';
import { queryClient } from '@/core/api/queryClient';
import {
  refreshCartSummary,
  refreshLoading,
  refreshOrder,
  refreshOrderLists,
  refreshParcelLists,
  refreshRestaurant,
  refreshWallet,
} from '@/core/api/refresh';
import type { CachedList } from '@/core/api/usePagedQuery';
import {
  decrementBasketCount,
  decrementOnGoingOrdersCount,
  incrementOnGoingOrdersCount,
} from '@/core/store/authSlice';
import { clearCheckout, identityOf } from '@/core/store/checkoutSlice';
import { onUserChange } from '@/core/store/currentUser';
import { alertEmitter, orderPaymentSuccessEmitter, riderLocationEmitter } from '@/core/utils/emitters';
import { currentToast } from '@/core/utils/showToast';
import { normalizeWords } from '@/core/utils/words';
import { chatName } from '@/features/chat/chatName';
import { orderTitle } from '@/features/chat/orderTitle';
import { orderDetailsQuery } from '@/features/checkout/orderDetailsApi';
import type { RestaurantSummary } from '@/features/food/types';
import { cancelledAlert } from '@/features/tracking/cancelledAlert';
import { orderStep } from '@/features/tracking/orderTopics';
import { removedDishesAlert } from '@/features/tracking/removedDishesAlert';
import { offerLastWords } from './chatEvents';
import type { EventContext, EventHandlers } from './events';

const title = 'ZAVITO';

export const orderEvents = {
  ORDER_SHOW_CANCEL_BUTTON: {
    addressee: 'userId',
    ids: ['orderId'],
    handle({ orderId, message }, { showAlert }) {
      showAlert({
        type: 'info',
        title: orderTitle(orderId),
        message: message || MAY_CANCEL,
        topic: orderStep(orderId),
      });
      queryClient.setQueryData(orderDetailsQuery(orderId).queryKey, (order) =>
        order ? { ...order, showCancelButton: 1 } : undefined,
      );
      refreshLoading(cacheKeys.orderDetails(orderId));
    },
  },

  AUTO_CANCEL_ENTIRE_ORDER_AFTER_INACTIVITY: {
    addressee: 'userId',
    ids: ['order_id'],
    handle({ order_id, message }, context) {
      alertEmitter.emit('closeAlert', orderStep(order_id));
      context.showAlert({
        ...cancelledAlert(order_id, () => context.closeTracking(order_id)),
        type: 'info',
        title: orderTitle(order_id),
        message: message || NEVER_ACCEPTED,
      });
      noteEnd(context);
      refreshOrder(order_id, context.ownId);
    },
  },

  ORDER_CANCEL_RESOLUTION_UPDATE: {
    addressee: 'userId',
    ids: ['orderId'],
    handle({ orderId, message, totalPayable }, context) {
      refreshOrder(orderId, context.ownId);
      const alert = removedDishesAlert(orderId, totalPayable);
      // The sum in the former notice no longer holds.
      alertEmitter.emit('closeAlert', alert.topic);
      context.showAlert({ ...alert, message: message || alert.message });
    },
  },

  ORDER_UPDATE: {
    ids: ['order_id'],
    handle({ order_id, status, cancel_reason }, context) {
      if (status === 'delivered' || status === 'cancelled') noteEnd(context);
      refreshOrder(order_id, context.ownId);
      alertEmitter.emit('closeAlert', orderStep(order_id));
      switch (status) {
        case 'accepted':
        case 'rider_picked':
          return tellStatus(order_id, status, context);
        case 'delivered':
          tellStatus(order_id, status, context);
          offerLastWords(chatName('food', order_id), context);
          return context.openRating(order_id);
        case 'cancelled':
          context.hideSnackbar(chatName('food', order_id));
          return context.showAlert(
            cancelledAlert(order_id, () => context.closeTracking(order_id), cancel_reason),
          );
        case 'reminder_self_pickup_user':
          return context.showAlert({
            type: 'error',
            title,
            message: `Your order ${order_id} is now ready for pickup. Please collect it from the restaurant.`,
            topic: orderStep(order_id),
          });
      }
    },
  },

  ORDER_CREATED: {
    ids: ['order_id'],
    handle({ order_id }, context) {
      refreshOrder(order_id, context.ownId);
    },
  },

  ORDER_PAYMENT_SUCCESS: {
    ids: ['orderId', 'restaurant_id'],
    handle(message, context) {
      const { ownId, dispatch } = context;
      const { payment_order_type, restaurant_id, orderId } = message;
      if (payment_order_type === 'order') {
        dispatch(clearCheckout(identityOf(orderId)));
        dispatch(incrementOnGoingOrdersCount());
        if (restaurant_id) refreshCartSummary(restaurant_id);
        refreshOrderLists(ownId);
        queryClient.invalidateQueries({ queryKey: cacheKeys.cart(ownId) });
        orderPaymentSuccessEmitter.emit('orderPaymentSuccess', message);
      } else if (payment_order_type === 'wallet') {
        refreshWallet(ownId);
      } else if (payment_order_type === 'parcel') {
        refreshParcelLists(ownId);
      }
    },
  },

  RIDER_LOCATION_UPDATE: {
    ids: ['order_id'],
    handle({ order_id, lat, lng }) {
      if (order_id && lat && lng) {
        riderLocationEmitter.emit('riderLocationUpdate', { orderId: order_id, lat, lng });
      }
    },
  },

  RESTAURANT_UPDATE: {
    ids: ['rest_id'],
    handle({ type, rest_id, value }, { ownId }) {
      if (type !== 'RESTAURANT_STATUS') return;
      queryClient.setQueriesData<CachedList<RestaurantSummary>>(
        { queryKey: cacheKeys.nearRestaurants },
        (list) => changeRecords(list, (row) => (row.id === rest_id ? { ...row, isOpen: value } : row)),
      );
      refreshLoading(cacheKeys.nearRestaurants);
      refreshRestaurant(rest_id, ownId);
    },
  },
} satisfies Partial<EventHandlers>;

const MAY_CANCEL = "You now have the option to cancel your order as the restaurant hasn't accepted it yet.";
const NEVER_ACCEPTED =
  "Sorry, the restaurant didn't accept your order in time. Your order is cancelled, and you'll get a refund soon. Feel free to order again or try other options. Thanks for using Zavito!";

const waiting: (() => void)[] = [];
currentToast.subscribe(() => {
  if (!currentToast.get()) waiting.shift()?.();
});
onUserChange(() => waiting.splice(0));

/** It waits for its turn: what a toast says about a payment is not said again. */
function tellStatus(orderId: number, status: string, { showToast }: EventContext): void {
  const tell = () =>
    showToast('success', 'Success', `Your order ${orderId} has been ${normalizeWords(status)}`);
  if (currentToast.get()) waiting.push(tell);
  else tell();
}

/** Until the backend's own numbers arrive, which are asked for next. */
function noteEnd({ dispatch }: EventContext): void {
  dispatch(decrementBasketCount());
  dispatch(decrementOnGoingOrdersCount());
}
