import { skipToken, useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';
import { cacheKeys } from '@/core/api/cacheKeys';
import { apiEndpoints } from '@/core/api/endpoints';
import { failureText } from '@/core/api/failureText';
import { needData } from '@/core/api/needData';
import type { DeliveryAddress } from '@/core/store/checkoutSlice';
import { useAppSelector } from '@/core/store/store';
import { showError } from '@/core/utils/showError';
import type { OrderRestaurant } from '../../types';
import { useCheckout } from '../../useCheckout';

/**
 * The distance from the restaurant to the address. An address that is too far away is removed from the
 * checkout.
 */
export function useDeliveryRoute({ lat, lng }: OrderRestaurant, address: DeliveryAddress | null) {
  const { choose } = useCheckout();
  const limits = useAppSelector(({ auth }) => auth.settings?.settings);
  const reach = limits?.maxRestaurantCoverageInKM || Number.POSITIVE_INFINITY;
  const points = address && { userLat: address.lat, userLng: address.lng, restLat: lat, restLng: lng };
  const { data, isFetching, refetch } = useQuery({
    queryKey: cacheKeys.distance(points),
    queryFn: points ? async () => needData(await apiEndpoints.distance.getRestDistance(points)) : skipToken,
    gcTime: 0,
    retry: false,
  });

  const isTooFar = (data ?? 0) > reach;
  const takeBack = useEffectEvent(() => {
    choose({ userAddress: null });
    showError('Restaurant is not delivering to this address', { title: 'Out of Range', visibleFor: 5000 });
  });
  useEffect(() => {
    if (isTooFar) takeBack();
  }, [isTooFar]);

  async function measureAgain() {
    const { error } = await refetch();
    if (error) showError(failureText(error, 'Failed to calculate price'));
  }

  const route =
    data === undefined || isTooFar
      ? null
      : { distance: data, allowedRange: limits?.allowedDeliveryRangeInKM ?? 0 };
  return { route, isMeasuring: isFetching, measureAgain };
}
