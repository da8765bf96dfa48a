import { useIsFocused } from '@react-navigation/native';
import type { UseQueryResult } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';
import { Refusal } from '@/core/api/Refusal';
import { useAppNavigation, useParams } from '@/core/utils/routes';
import { hideToast } from '@/core/utils/showToast';
import { textOfLines } from '@/features/restaurant/cartLines';
import type { FoodOrder } from '../../types';
import { useCheckout } from '../../useCheckout';

/**
 * Closes the payment page as soon as it is in front, when its dishes have changed since, or the cart was placed or
 * deleted elsewhere. The confirmation below shows what is true now, or leads on to the tracking.
 */
export function useBackToConfirmation(
  { data: order, error }: Pick<UseQueryResult<FoodOrder | null>, 'data' | 'error'>,
  isPaying: boolean,
): void {
  const navigation = useAppNavigation();
  const { reOrder = false, orderDetails } = useParams('FoodCheckout');
  const { confirmedDishes } = useCheckout();
  const isPlaced = !reOrder && (order?.status ?? 'local') !== 'local';
  const isDeleted = !reOrder && error instanceof Refusal;
  const isChanged = confirmedDishes !== textOfLines(orderDetails.menuItems);
  const isOutdated = useIsFocused() && !isPaying && (isPlaced || isDeleted || isChanged);

  const goBack = useEffectEvent(() => {
    // When only the answer got lost, it says that the order has failed.
    if (isPlaced) hideToast();
    navigation.goBack();
  });
  useEffect(() => {
    if (isOutdated) goBack();
  }, [isOutdated]);
}
