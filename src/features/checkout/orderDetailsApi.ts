import { useFocusEffect } from '@react-navigation/native';
import { type Query, queryOptions, useQuery } from '@tanstack/react-query';
import { useCallback } from 'react';
import { cacheKeys } from '@/core/api/cacheKeys';
import { queryClient } from '@/core/api/queryClient';
import { get } from '@/core/api/requests';
import { path } from '@/core/utils/path';
import { withAmount } from '@/features/restaurant/cartLines';
import { changesHaveEnded } from '@/features/restaurant/localOrderApi';
import type { OrderMenuLine } from '@/features/restaurant/types';
import { toFoodPrice } from './foodBasket';
import type { FoodCosts, FoodOrder } from './types';

type Lines = Pick<FoodOrder, 'menuData' | 'deletedMenuData'>;
type FoodOrderReply = Omit<FoodOrder, keyof FoodCosts | keyof Lines> &
  FoodCosts & { [Name in keyof Lines]?: Lines[Name] | null };

export async function fetchOrderDetails(orderId: number): Promise<FoodOrder | null> {
  const { data: order } = await get<FoodOrderReply>(path`/orders/getOrderByOrderId/${orderId}`);
  return (
    order && {
      ...order,
      ...toFoodPrice(order),
      menuData: order.menuData?.map(withAmount) ?? [],
      deletedMenuData: order.deletedMenuData ?? [],
    }
  );
}

/** A cart or an order. Not kept in the cache, so that no screen starts from an old copy. */
export const orderDetailsQuery = (orderId: number) =>
  queryOptions({
    queryKey: cacheKeys.orderDetails(orderId),
    async queryFn({ queryKey }) {
      // An open page has made the changes itself, and its button waits while it loads.
      if (!queryClient.getQueryData(queryKey)) await changesHaveEnded(orderId);
      return fetchOrderDetails(orderId);
    },
    gcTime: 0,
  });

export const useGetOrderDetailsQuery = (orderId: number) => useQuery(orderDetailsQuery(orderId));

/** For a line that was saved with a new quantity. Spares loading the cart again, unless it seems to be empty. */
export function noteLine(orderId: number, saved: OrderMenuLine): void {
  const { queryKey } = orderDetailsQuery(orderId);
  const order = queryClient.getQueryData(queryKey);
  if (!order) return;
  const lines = order.menuData.map((line) => (line.id === saved.id ? saved : line));
  const menuData = lines.filter(({ quantity }) => quantity > 0);
  if (menuData.length > 0) queryClient.setQueryData(queryKey, { ...order, menuData });
  // Another phone may have added more.
  else queryClient.invalidateQueries({ queryKey });
}

/** Loads a cart again when the screen comes to the front, if another one has changed it meanwhile. */
export function useReloadOfChanges(orderId: number): void {
  useFocusEffect(
    useCallback(() => {
      const changed = { queryKey: cacheKeys.orderDetails(orderId), predicate: isInvalidated };
      queryClient.refetchQueries(changed, { cancelRefetch: false });
    }, [orderId]),
  );
}

const isInvalidated = ({ state }: Query) => state.isInvalidated;
