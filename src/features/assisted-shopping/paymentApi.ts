import { cacheKeys } from '@/core/api/cacheKeys';
import { queryClient } from '@/core/api/queryClient';
import { refreshOngoingShoppingOrders } from '@/core/api/refresh';
import { get, post } from '@/core/api/requests';
import { amountsIn } from '@/core/utils/money';
import { path } from '@/core/utils/path';
import { print } from '@/core/utils/print';
import type { Sale } from '@/features/payments/Sale';
import { ruvoTandleOrderQuery } from './ordersApi';
import { isPaid } from './status';
import type {
  AddonPrices,
  RuvoTandleParcel,
  RuvoTandlePaymentUpdate,
  RuvoTandlePrice,
  RuvoTandlePriceRequest,
} from './types';

/** Amounts may come as text. */
type Reply<Prices> = { [Name in keyof Prices]?: number | string | null };

export async function fetchAddonPrices(): Promise<AddonPrices | undefined> {
  const { data } = await get<Reply<AddonPrices>>('/ruvotandle/addons/prices');
  return data ? amountsIn(data) : undefined;
}

export type PricedOrder = RuvoTandlePrice & { order: RuvoTandleParcel };

/** The price, and the order as it is now: its service fee is part of what the customer pays. */
export async function calculateRuvoTandlePrice({
  orderId,
  ...request
}: RuvoTandlePriceRequest & { orderId: number }): Promise<PricedOrder | null> {
  print('Ruvotandle price payload', request);
  const [{ data }, details] = await Promise.all([
    post<Reply<RuvoTandlePrice>>('/ruvotandle/calculate/price', request),
    queryClient.fetchQuery({ ...ruvoTandleOrderQuery(orderId), retry: false }),
  ]);
  const { totalPrice, ...prices } = amountsIn(data ?? {});
  return details && totalPrice !== undefined ? { ...prices, totalPrice, order: details.parcel } : null;
}

type ShoppingPurchase = { orderId: number; body: RuvoTandlePaymentUpdate };

/** The payment of an order that has been weighed. */
export const shoppingSale: Sale<ShoppingPurchase, 'assistedShopping'> = {
  kind: 'assistedShopping',
  request: ({ orderId, body }) =>
    post<{ id?: number; parcelId?: number }>(path`/ruvotandle/update/${orderId}`, body),
  search: {
    async list({ orderId }) {
      const details = await queryClient.fetchQuery(ruvoTandleOrderQuery(orderId));
      return isPaid(details?.parcel.status) ? [orderId] : [];
    },
  },
  onBought({ orderId }) {
    refreshOngoingShoppingOrders();
    queryClient.resetQueries({ queryKey: cacheKeys.ruvoTandleOrderDetails(orderId) });
  },
};
