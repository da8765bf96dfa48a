import { needData } from '@/core/api/needData';
import { queryClient } from '@/core/api/queryClient';
import { Refusal } from '@/core/api/Refusal';
import { post } from '@/core/api/requests';
import type { PagedRecords } from '@/core/api/types';
import { clearCheckout, identityOf } from '@/core/store/checkoutSlice';
import { store } from '@/core/store/store';
import { path } from '@/core/utils/path';
import { RatingService } from '@/core/utils/RatingService';
import { clockTime } from '@/core/utils/times';
import type { Sale } from '@/features/payments/Sale';
import { orderPlaced } from '@/features/restaurant/localOrderApi';
import { goesTo, isForTime } from './foodBasket';
import { fetchOrderDetails, orderDetailsQuery } from './orderDetailsApi';
import type { FoodOrderPayload } from './types';

export type RestaurantOpenStatus = {
  isOpen: number;
  canSelfPickup: number;
  /** Ready to show. */
  openingTime: string;
  closingTime: string;
};

/** Whether the restaurant takes orders right now. */
export const checkRestaurantStatus = async (restId: number) =>
  (await post<RestaurantOpenStatus>('/restaurant/checkIsClosed', { restId })).data;

type FoodPurchase = {
  body: FoodOrderPayload;
  /** The earlier order that is placed again. */
  earlierId: number | null;
};

type ListedOrder = { id: number; restaurantId?: number };

/**
 * Ids of the orders that could have come from this purchase. Carts too: one that was there before it may be placed
 * since, and must not pass for the new order.
 */
async function findOrders({ body }: FoodPurchase): Promise<number[]> {
  const { orderId, restaurantId, userId: customerId } = body;
  if (orderId !== null) return (await isPlaced(orderId)) ? [orderId] : [];
  const lists = await Promise.all(
    ['active_with_parcel', 'history'].map((orderStatus) =>
      post<PagedRecords<ListedOrder>>('/orders/getOrdersByCustomerId/50/1', {
        customerId,
        orderStatus,
        startDate: null,
        endDate: null,
      }),
    ),
  );
  return lists
    .flatMap(({ data }) => needData(data).records)
    .filter((order) => order.restaurantId === restaurantId)
    .map(({ id }) => id);
}

async function isPlaced(cartId: number): Promise<boolean> {
  try {
    return needData(await fetchOrderDetails(cartId)).status !== 'local';
  } catch (failure) {
    // The cart was deleted.
    if (failure instanceof Refusal) return false;
    throw failure;
  }
}

async function isPlacedWithSameDishes(orderId: number, { body }: FoodPurchase): Promise<boolean> {
  const order = needData(await fetchOrderDetails(orderId));
  if (order.status === 'local') return false;
  const dishesOf = (lines: { menuId: number; quantity: number }[]) =>
    lines
      .map(({ menuId, quantity }) => `${menuId} ${quantity}`)
      .sort()
      .join();
  const ordered = [...order.menuData, ...order.deletedMenuData];
  return dishesOf(ordered) === dishesOf(body.menuData);
}

async function compareTimeAndPlace(
  orderId: number,
  { body }: FoodPurchase,
  address?: string,
): Promise<boolean[]> {
  const order = needData(await fetchOrderDetails(orderId));
  return [isForTime(order, body.scheduledTime), goesTo(order, body.orderType, address)];
}

async function hasOrderEnded(orderId: number): Promise<boolean> {
  const order = await fetchOrderDetails(orderId);
  return order?.status === 'delivered' || order?.status === 'cancelled';
}

async function isDueInCash({ body: { orderId } }: FoodPurchase): Promise<boolean> {
  const order = orderId === null ? null : await fetchOrderDetails(orderId).catch(() => null);
  return /cash|cod/i.test(order?.paymentMethodName ?? '');
}

/** The tracking must not show the old cart. An earlier order stays, since it may be open to be placed again. */
function forgetCart(orderId: number): void {
  const { queryKey } = orderDetailsQuery(orderId);
  const isPlaced = (queryClient.getQueryData(queryKey)?.status ?? 'local') !== 'local';
  if (!isPlaced) queryClient.resetQueries({ queryKey });
}

export const foodSale: Sale<FoodPurchase, 'food'> = {
  kind: 'food',
  /** Places a cart or, with `orderId` null, a new order. A cart keeps its id. */
  request: ({ body }) =>
    post<{ id: number }>(
      body.orderId === null ? '/orders/add' : path`/orders/place/order/${body.orderId}`,
      body,
    ),
  search: {
    list: findOrders,
    isSame: isPlacedWithSameDishes,
    compare: compareTimeAndPlace,
    hasEnded: hasOrderEnded,
  },
  timeOf: ({ body }) => clockTime(body.scheduledTime),
  isDueInCash,
  onBought({ body: { orderId, restaurantId } }, newId) {
    if (orderId) store.dispatch(clearCheckout(identityOf(orderId)));
    orderPlaced(restaurantId, orderId);
    forgetCart(orderId ?? newId ?? 0);
    RatingService.trackPositiveAction();
  },
};
