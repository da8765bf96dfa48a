import { post } from '@/core/api/requests';
import type { PagedRecords } from '@/core/api/types';
import { path } from '@/core/utils/path';
import { fetchOrderDetails } from './orderDetailsApi';
import type { FoodOrderPayload } from './types';

/** Places a cart or, with `orderId` null, a new order. Returns the order's id; a cart keeps its own. */
export async function placeOrder(order: FoodOrderPayload): Promise<number> {
  if (order.orderId !== null) {
    await post(path`/orders/place/order/${order.orderId}`, order);
    return order.orderId;
  }
  return ((await post<{ id: number }>('/orders/add', order)).data as { id: number }).id;
}

/** Whether a cart has become an order. */
export const isPlaced = async (orderId: number) => (await fetchOrderDetails(orderId))?.status !== 'local';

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

type OngoingOrder = { id: number; status: string; restaurantId?: number };

/** Ids of the customer's ongoing orders at one restaurant. */
export async function fetchOngoingOrderIds(customerId: number, restaurantId: number): Promise<number[]> {
  const { data } = await post<PagedRecords<OngoingOrder>>('/orders/getOrdersByCustomerId/50/1', {
    customerId,
    orderStatus: 'active_with_parcel',
    startDate: null,
    endDate: null,
  });
  const orders = data?.records ?? [];
  return orders
    .filter((order) => order.restaurantId === restaurantId && order.status !== 'local')
    .map(({ id }) => id);
}
