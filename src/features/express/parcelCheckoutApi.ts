/*
 * Prices a parcel, and describes its purchase for the payment code as a `Sale`. Pricing first
 * settles the distance, through the query cache, and then asks the server for the amounts. The
 * functions under `search` look for a parcel that was created although the answer got lost, by
 * comparing the customer's latest parcels with the body that was sent.
 */
import { cacheKeys } from '@/core/api/cacheKeys';
import { apiEndpoints } from '@/core/api/endpoints';
import { needData } from '@/core/api/needData';
import { queryClient } from '@/core/api/queryClient';
import { refreshParcelLists } from '@/core/api/refresh';
import { post } from '@/core/api/requests';
import { amountsIn } from '@/core/utils/money';
import { isSamePlace } from '@/core/utils/points';
import { RatingService } from '@/core/utils/RatingService';
import type { Sale } from '@/features/payments/Sale';
import type { Trip } from './components/parcelPoints';
import { fetchExpressOrders, fetchParcelDetails, fetchParcelTracking } from './parcelOrdersApi';
import type { ParcelOrderPayload, ParcelPriceBreakdown, ParcelPriceRequest } from './types';

/** Amounts may come as text. */
type ParcelPriceReply = { [Name in keyof ParcelPriceBreakdown]: number | string | null };

/** Everything that decides the price of a parcel. */
export type Priced = Omit<ParcelPriceRequest, 'distance'> & { trip: Trip | null };

export async function calculateExpressCost({ trip, ...priced }: Priced) {
  // Without a trip, the price is asked for with distance 0. With one, a failed measurement rejects
  // here, before any price request is sent.
  const request: ParcelPriceRequest = { ...priced, distance: trip ? await fetchDistance(trip) : 0 };
  const { data } = await post<ParcelPriceReply>('/parcel/calculatePrice', request);
  // Amounts are converted only if there are any; an empty reply is handed on as it is.
  return data && amountsIn(data);
}

/** Asked for once: a new tip does not make the way longer. Without a distance there is no price. */
const fetchDistance = (trip: Trip): Promise<number> =>
  queryClient.fetchQuery({
    queryKey: cacheKeys.distance(trip),
    // `needData` throws on null, so a missing distance is not cached and the next call measures
    // again.
    queryFn: async () => needData(await apiEndpoints.distance.getRestDistance(trip)),
    staleTime: Number.POSITIVE_INFINITY,
    retry: false,
  });

type ParcelPurchase = { body: ParcelOrderPayload };

/** The latest parcels, for a purchase whose answer got lost. */
async function findParcels(): Promise<number[]> {
  // Takes up to 50 parcels from each list, so at most 100. If either request fails the whole
  // search fails, instead of passing off half the parcels as all of them.
  const lists = await Promise.all(
    (['on-going', 'history'] as const).map((status) => fetchExpressOrders(status, 1, 50)),
  );
  return lists.flatMap(({ data }) => needData(data).records).map(({ id }) => id);
}

async function hasSamePoints(parcelId: number, { body }: ParcelPurchase): Promise<boolean> {
  // The tracking record holds the coordinates but is found by tracking number, so the details must
  // be read first.
  const details = await fetchParcelDetails(parcelId);
  const found = details && (await fetchParcelTracking(details.parcel.trackingNumber));
  return (
    !!found &&
    isSamePlace(
      { lat: found.senderLat, lng: found.senderLng },
      { lat: body.senderLat, lng: body.senderLng },
    ) &&
    isSamePlace(
      { lat: found.recipientLat, lng: found.recipientLng },
      { lat: body.recipientLat, lng: body.recipientLng },
    )
  );
}

/** Two receivers may live in one house. */
async function compareReceivers(parcelId: number, { body }: ParcelPurchase): Promise<boolean[]> {
  // A parcel that cannot be found gives two false values, as undefined equals no text.
  const parcel = (await fetchParcelDetails(parcelId))?.parcel;
  return [
    parcel?.recipientAddress === body.recipientAddress,
    parcel?.deliveryInstructions === body.deliveryInstructions,
  ];
}

/** Whether the customer may want to send the same parcel anew. */
async function hasParcelEnded(parcelId: number): Promise<boolean> {
  // A parcel without details counts as not ended.
  const status = (await fetchParcelDetails(parcelId))?.parcel.orderStatus;
  return status === 'delivered' || status === 'cancelled';
}

export const parcelSale: Sale<ParcelPurchase, 'parcel'> = {
  kind: 'parcel',
  request: ({ body }) => post<{ id?: number }>('/parcel/create', body),
  search: {
    list: findParcels,
    isSame: hasSamePoints,
    compare: compareReceivers,
    hasEnded: hasParcelEnded,
  },
  onBought({ body }) {
    refreshParcelLists(body.userId);
    RatingService.trackPositiveAction();
  },
};
