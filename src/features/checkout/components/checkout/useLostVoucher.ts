import { useEffect, useEffectEvent } from 'react';
import { useTranslate } from '@/core/i18n/useTranslate';
import { clearVoucher } from '@/core/store/checkoutSlice';
import { useAppDispatch } from '@/core/store/store';
import { showToast } from '@/core/utils/showToast';
import type { FoodCostReply } from '../../types';

/**
 * Removes a voucher whose discount has gone since the customer confirmed it, for example because it expired.
 * The backend would refuse the order and refund its payment each time.
 */
export function useLostVoucher(confirmed: FoodCostReply, price: FoodCostReply): void {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const isLost = confirmed.maxDiscountPrice > 0 && price.maxDiscountPrice === 0;
  const remove = useEffectEvent(() => {
    dispatch(clearVoucher());
    showToast('error', t('common.error'), 'Your voucher is no longer valid and has been removed.', 4000);
  });
  useEffect(() => {
    if (isLost) remove();
  }, [isLost]);
}
