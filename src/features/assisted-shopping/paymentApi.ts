import { cacheKeys } from '@/core/api/cacheKeys';
import { queryClient } from '@/core/api/queryClient';
import { get, post } from '@/core/api/requests';
import { path } from '@/core/utils/path';
import { print } from '@/core/utils/print';
import { ruvoTandleOrderQuery } from './ordersApi';
import type {
  AddonPrices,
  RuvoTandleParcel,
  RuvoTandlePaymentUpdate,
  RuvoTandlePrice,
  RuvoTandlePriceRequest,
} from './types';

export const fetchAddonPrices = async () =>
  (await get<AddonPrices>('/ruvotandle/addons/prices')).data ?? undefined;

export type PricedOrder = RuvoTandlePrice & { order: RuvoTandleParcel };

/** The price, and the order as it is now: its service fee is part of what the customer pays. */
export async function calculateRuvoTandlePrice({
  orderId,
  ...request
}: RuvoTandlePriceRequest & { orderId: number }): Promise<PricedOrder | null> {
  print('Ruvotandle price payload', request);
  const [price, details] = await Promise.all([
    post<RuvoTandlePrice>('/ruvotandle/calculate/price', request),
    queryClient.fetchQuery(ruvoTandleOrderQuery(orderId)),
  ]);
  return price.data && details && { ...price.data, order: details.parcel };
}

export async function confirmRuvoTandlePayment(orderId: number, update: RuvoTandlePaymentUpdate) {
  const reply = await post<{ id?: number; parcelId?: number }>(path`/ruvotandle/update/${orderId}`, update);
  queryClient.invalidateQueries({ queryKey: cacheKeys.ruvoTandleOrders('on-going') });
  return reply;
}
