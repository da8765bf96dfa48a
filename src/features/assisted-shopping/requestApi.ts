import { skipToken, useQuery } from '@tanstack/react-query';
import { cacheKeys } from '@/core/api/cacheKeys';
import { refreshOngoingShoppingOrders } from '@/core/api/refresh';
import { get, post } from '@/core/api/requests';
import { print } from '@/core/utils/print';
import type { Option, ParcelSizePrice, RuvoTandleCreateRequest, RuvoTandleWarehouse } from './types';

const MINUTE = 60_000;

type Offered = { isEnabled: number };
type Records<Row> = { records: Row[] };

const offeredIn = <Row extends Offered>(data: Records<Row> | null): Row[] => {
  if (!data) throw new Error('The reply has no records.');
  return data.records.filter(({ isEnabled }) => isEnabled === 1);
};

export const useGetCitiesQuery = () =>
  useQuery({
    queryKey: cacheKeys.cities,
    queryFn: async () => (await get<Option[]>('/zavito/web/cities')).data,
    staleTime: 30 * MINUTE,
  });

export const useGetShoppingPlatformsQuery = () =>
  useQuery({
    queryKey: cacheKeys.shoppingPlatforms,
    queryFn: async () =>
      offeredIn((await get<Records<Option & Offered>>('/ruvotandle/shopping/platform/getAll')).data),
    staleTime: 10 * MINUTE,
  });

export const useGetCourierProvidersQuery = () =>
  useQuery({
    queryKey: cacheKeys.courierProviders,
    queryFn: async () =>
      offeredIn((await get<Records<Option & Offered>>('/ruvotandle/courier/providers/getAll')).data),
    staleTime: 10 * MINUTE,
  });

/** The collection points of a city. */
export const useGetNearbyWarehousesQuery = (cityId: number | null) =>
  useQuery({
    queryKey: cacheKeys.warehousesByCity(cityId),
    queryFn:
      cityId === null
        ? skipToken
        : async () => {
            const url = '/ruvotandle/warehouse/getAll/byCityId/100/1';
            return offeredIn((await post<Records<RuvoTandleWarehouse>>(url, { cityId })).data);
          },
    staleTime: 5 * MINUTE,
  });

/** What storing a parcel costs, by size. */
export const useGetParcelWeightPricesQuery = () =>
  useQuery({
    queryKey: cacheKeys.parcelWeightPrices,
    async queryFn() {
      const { data } = await get<ParcelSizePrice | ParcelSizePrice[]>('/ruvotandle/parcel/weight/prices');
      return data ? [data].flat() : [];
    },
    staleTime: Number.POSITIVE_INFINITY,
  });

/** Returns the new order's id. */
export async function createRuvoTandleOrder(request: RuvoTandleCreateRequest): Promise<number | undefined> {
  print('Ruvotandle order payload', request);
  const { data } = await post<{ id?: number | null; parcelId?: number | null }>(
    '/ruvotandle/create',
    request,
  );
  refreshOngoingShoppingOrders();
  return data?.id ?? data?.parcelId ?? undefined;
}
