import { skipToken, useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';
import { cacheKeys } from '@/core/api/cacheKeys';
import { apiEndpoints } from '@/core/api/endpoints';
import { failureText } from '@/core/api/failureText';
import { useTranslate } from '@/core/i18n/useTranslate';
import { clearUserAddress, type DeliveryAddress } from '@/core/store/checkoutSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/store';
import { showToast } from '@/core/utils/showToast';
import type { OrderRestaurant } from '../../types';

/** How far the rider has to go to an address. One that is beyond the restaurant's reach is taken back. */
export function useWay({ lat, lng }: OrderRestaurant, address: DeliveryAddress | null) {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const limits = useAppSelector(({ auth }) => auth.settings?.settings);
  const reach = limits?.maxRestaurantCoverageInKM || Number.POSITIVE_INFINITY;
  const points = address && { userLat: address.lat, userLng: address.lng, restLat: lat, restLng: lng };
  const { data, isFetching, refetch } = useQuery({
    queryKey: cacheKeys.distance(points),
    queryFn: points ? () => measure(points) : skipToken,
    gcTime: 0,
    retry: false,
  });

  const isTooFar = (data ?? 0) > reach;
  const takeBack = useEffectEvent(() => {
    dispatch(clearUserAddress());
    showToast('error', 'Out of Range', 'Restaurant is not delivering to this address', 5000);
  });
  useEffect(() => {
    if (isTooFar) takeBack();
  }, [isTooFar]);

  async function measureAgain() {
    const { error } = await refetch();
    if (error) showToast('error', t('common.error'), failureText(error, 'Failed to calculate price'));
  }

  const way =
    data === undefined || isTooFar
      ? null
      : { distance: data, allowedRange: limits?.allowedDeliveryRangeInKM ?? 0 };
  return { way, isMeasuring: isFetching, measureAgain };
}

/** 0 is a distance as any other. */
async function measure(points: Parameters<typeof apiEndpoints.distance.getRestDistance>[0]): Promise<number> {
  const way = await apiEndpoints.distance.getRestDistance(points);
  if (typeof way?.distance !== 'number') throw new Error('The distance is not known');
  return way.distance;
}
