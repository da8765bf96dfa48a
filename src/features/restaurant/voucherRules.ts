import type { AppliedVoucher } from '@/core/store/records';
import { roundToSen } from '@/core/utils/money';

/** Ringgit that an order is short of the voucher's minimum. While the total is unknown it is short of nothing. */
export function missingToMinimum(
  { type, minCartValue }: Pick<AppliedVoucher, 'type' | 'minCartValue'>,
  totalPayable: number | null,
): number {
  const hasMinimum = type === 'discount' || type === 'price_off';
  if (!hasMinimum || !minCartValue || totalPayable === null) return 0;
  return Math.max(0, roundToSen(minCartValue - totalPayable));
}

/** The checkout keeps these fields alone. */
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
