import type { AppliedVoucher } from '@/core/store/records';
import { roundToSen } from '@/core/utils/money';

/** How many ringgit are missing to the voucher's minimum. 0 while the total is unknown. */
export function missingToMinimum(
  { type, minCartValue }: Pick<AppliedVoucher, 'type' | 'minCartValue'>,
  totalPayable: number | null,
): number {
  const hasMinimum = type === 'discount' || type === 'price_off';
  if (!hasMinimum || !minCartValue || totalPayable === null) return 0;
  return Math.max(0, roundToSen(minCartValue - totalPayable));
}

/** Keeps only the fields that the checkout needs. */
export function toAppliedVoucher(voucher: AppliedVoucher): AppliedVoucher {
  const { id, discount, isParcelDiscount, maxCapped, maxRedeemCount } = voucher;
  const { maxRedeemPerUser, minCartValue, title, type } = voucher;
  return {
    id,
    discount,
    isParcelDiscount,
    maxCapped,
    maxRedeemCount,
    maxRedeemPerUser,
    minCartValue,
    title,
    type,
  };
}
