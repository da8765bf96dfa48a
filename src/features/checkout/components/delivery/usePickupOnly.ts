import { useEffect, useEffectEvent } from 'react';
import { useTranslate } from '@/core/i18n/useTranslate';
import { showError } from '@/core/utils/showError';
import type { OrderRestaurant } from '../../types';
import { useCheckout } from '../../useCheckout';
import { useTakeBack } from '../../useTakeBack';

/**
 * Whether the restaurant is open, but does not deliver at the moment. For that long, a delivery becomes a pickup. A
 * customer who has gone on to the checkout comes back, because the price changes.
 */
export function usePickupOnly(restaurant: OrderRestaurant): boolean {
  const t = useTranslate();
  const takeBack = useTakeBack();
  const { isSelfPickup, replacesDelivery, choose } = useCheckout();
  const isPickupOnly = restaurant.rudStatusRestaurantClose === 1 && restaurant.isOpen === 1;

  const follow = useEffectEvent(() => {
    const isOwnChoice = isPickupOnly && isSelfPickup;
    if (isPickupOnly === replacesDelivery || isOwnChoice) return;
    choose({ isSelfPickup: isPickupOnly, replacesDelivery: isPickupOnly });
    const text = t('restaurantStatus.selfPickup.message');
    takeBack(() => {
      if (isPickupOnly) showError(text, { title: t('restaurantStatus.selfPickup.title'), visibleFor: 5000 });
    });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: it follows the restaurant, not the customer.
  useEffect(() => follow(), [isPickupOnly]);
  return isPickupOnly;
}
