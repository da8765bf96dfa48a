import { useEffect, useEffectEvent } from 'react';
import { showError } from '@/core/utils/showError';
import type { FoodCostReply } from '../../types';
import { useCheckout } from '../../useCheckout';
import { missingForVoucher } from './orderObstacle';

/**
 * Removes a voucher that saves nothing although the order is large enough: it has expired, or belongs to another
 * restaurant. The backend would refuse the order and refund its payment each time. A free delivery is also removed
 * from an order that the customer picks up. `price` is null until it is known. Returns whether the voucher saves
 * nothing. After a try that may have arrived it is kept until the next press, because that try may have used it.
 */
export function useLostVoucher(confirmed: FoodCostReply, price: FoodCostReply | null): boolean {
  const { voucher, isSelfPickup, mayBePlaced, choose } = useCheckout();
  const isFreeDelivery = voucher?.type === 'free_delivery';
  // Where the delivery is free already, a free delivery saves nothing until a far address is chosen.
  const canSave = !isFreeDelivery || (price?.deliveryCharges ?? 0) > 0;
  const savesNothing =
    voucher !== null &&
    price?.maxDiscountPrice === 0 &&
    canSave &&
    missingForVoucher(voucher, confirmed) <= 0;
  const isLost = (savesNothing && !mayBePlaced) || (isFreeDelivery && isSelfPickup);
  const remove = useEffectEvent(() => {
    choose({ voucher: null });
    showError('Your voucher does not apply to this order and has been removed.', { visibleFor: 4000 });
  });
  useEffect(() => {
    if (isLost) remove();
  }, [isLost]);
  return savesNothing;
}
