import { useEffect, useEffectEvent } from 'react';
import { useTranslate } from '@/core/i18n/useTranslate';
import { clearVoucher } from '@/core/store/checkoutSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/store';
import { showToast } from '@/core/utils/showToast';
import type { FoodCostReply } from '../../types';
import { missingForVoucher } from './orderObstacle';

/**
 * Removes a voucher that saves nothing although the order is large enough: it has expired, or belongs to another
 * restaurant. The backend would refuse the order and refund its payment each time. `price` is null until it is
 * known.
 */
export function useLostVoucher(confirmed: FoodCostReply, price: FoodCostReply | null): void {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const voucher = useAppSelector(({ checkout }) => checkout.voucher);
  // Where the delivery is free already, a free delivery saves nothing until a far address is chosen.
  const canSave = voucher?.type !== 'free_delivery' || (price?.deliveryCharges ?? 0) > 0;
  const isLost =
    voucher !== null &&
    price?.maxDiscountPrice === 0 &&
    canSave &&
    missingForVoucher(voucher, confirmed) <= 0;
  const remove = useEffectEvent(() => {
    dispatch(clearVoucher());
    showToast(
      'error',
      t('common.error'),
      'Your voucher does not apply to this order and has been removed.',
      4000,
    );
  });
  useEffect(() => {
    if (isLost) remove();
  }, [isLost]);
}
