import { queryOptions, useQuery } from '@tanstack/react-query';
import { cacheKeys } from '@/core/api/cacheKeys';
import { get } from '@/core/api/requests';
import { path } from '@/core/utils/path';
import type { FoodOrder } from './types';

export const fetchOrderDetails = async (orderId: number) =>
  (await get<FoodOrder>(path`/orders/getOrderByOrderId/${orderId}`)).data;

/** A cart or an order. Not kept in the cache, so that no screen starts from an old copy. */
export const orderDetailsQuery = (orderId: number) =>
  queryOptions({
    queryKey: cacheKeys.orderDetails(orderId),
    queryFn: () => fetchOrderDetails(orderId),
    gcTime: 0,
  });

export const useGetOrderDetailsQuery = (orderId: number) => useQuery(orderDetailsQuery(orderId));
