import { useEffect, useEffectEvent, useRef } from 'react';
import { useTranslate } from '@/core/i18n/useTranslate';
import { disableSelfPickup, enableSelfPickup, setShouldDisplayCod } from '@/core/store/checkoutSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/store';
import { useComeBack } from '@/core/utils/routes';
import { showToast } from '@/core/utils/showToast';
import type { OrderRestaurant } from '../../types';

/**
 * Whether the restaurant is open, but does not deliver at the moment. For that long, a delivery becomes a pickup. A
 * customer who has gone on to the checkout comes back, because the price changes.
 */
export function usePickupOnly(restaurant: OrderRestaurant): boolean {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const comeBack = useComeBack();
  const isSelfPickup = useAppSelector(({ checkout }) => checkout.isSelfPickup);
  const isPickupOnly = restaurant.rudStatusRestaurantClose === 1 && restaurant.isOpen === 1;
  const replacesDelivery = useRef(false);

  const follow = useEffectEvent(() => {
    const isOwnChoice = isPickupOnly && isSelfPickup;
    if (isPickupOnly === replacesDelivery.current || isOwnChoice) return;
    replacesDelivery.current = isPickupOnly;
    dispatch(isPickupOnly ? enableSelfPickup() : disableSelfPickup());
    dispatch(setShouldDisplayCod(!isPickupOnly));
    const text = t('restaurantStatus.selfPickup.message');
    if (comeBack() && isPickupOnly) showToast('error', t('restaurantStatus.selfPickup.title'), text, 5000);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: it follows the restaurant, not the customer.
  useEffect(() => follow(), [isPickupOnly]);
  return isPickupOnly;
}
