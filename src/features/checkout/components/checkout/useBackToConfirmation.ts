import { useIsFocused } from '@react-navigation/native';
import type { UseQueryResult } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';
import { Refusal } from '@/core/api/Refusal';
import { useAppNavigation, useParams } from '@/core/utils/routes';
import { showError } from '@/core/utils/showError';
import { hideToast } from '@/core/utils/showToast';
import { useOneRun } from '@/core/utils/useOneRun';
import { textOfLines } from '@/features/restaurant/cartLines';
import { tellOfDifference } from '../../tellOfDifference';
import type { FoodOrder } from '../../types';
import { useCheckout } from '../../useCheckout';
import { trackingOf } from './trackingOf';

const CHANGED = 'Your cart has changed. Please check it.';

/**
 * Closes the payment page as soon as it is in front, when its dishes have changed since or the cart was deleted: the
 * confirmation below shows what is true now. A cart that was placed opens its tracking.
 */
export function useBackToConfirmation(
  { data: order, error }: Pick<UseQueryResult<FoodOrder | null>, 'data' | 'error'>,
  isPaying: boolean,
  endPlaced: (leave: () => void) => Promise<void>,
): void {
  const navigation = useAppNavigation();
  // The end of a payment frees the page for a moment before it closes.
  const { run } = useOneRun();
  const { id, reOrder = false, orderDetails } = useParams('FoodCheckout');
  const { confirmedDishes } = useCheckout();
  const isPlaced = !reOrder && (order?.status ?? 'local') !== 'local';
  const isDeleted = !reOrder && error instanceof Refusal;
  const dishes = textOfLines(orderDetails.menuItems);
  const isChanged = confirmedDishes !== dishes;
  const isOutdated = useIsFocused() && !isPaying && (isPlaced || isDeleted || isChanged);

  const leave = useEffectEvent(() => {
    if (!isPlaced) {
      const holdsOthers = !reOrder && order && textOfLines(order.menuData) !== dishes;
      // If the confirmation knows more, its message takes the place of this one.
      if (holdsOthers) showError(CHANGED, { title: 'Zavito', visibleFor: 5000 });
      return navigation.goBack();
    }
    run(() =>
      endPlaced(() => {
        // It may still say that the order has failed.
        hideToast();
        if (order) tellOfDifference(order, dishes);
        navigation.reset(trackingOf(id));
      }),
    );
  });
  useEffect(() => {
    if (isOutdated) leave();
  }, [isOutdated]);
}
