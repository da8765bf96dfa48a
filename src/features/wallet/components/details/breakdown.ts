import type { Translate } from '@/core/i18n/useTranslate';
import { amountIn } from '@/core/utils/money';
import { CANCELLED_ORDER_REFUND_CODES, type WalletTransactionDetail } from '../../transactionsApi';

type Charge = {
  label: string;
  /** Ringgit. */
  amount: number;
  kind: 'plain' | 'discount' | 'refund' | 'total';
};

/** Amounts of the record may come as text. */
type Line = [label: string, amount: number | string | null | undefined, kind?: Charge['kind']];

export function isCancelled({ errorMessage }: WalletTransactionDetail): boolean {
  return CANCELLED_ORDER_REFUND_CODES.has(errorMessage ?? '');
}

/** The parts of the total. Charges of 0 are left out. */
export function breakdownOf(details: WalletTransactionDetail, t: Translate): Charge[] {
  const lines = linesOf(details, t).map(([label, amount, kind = 'plain']) => ({
    label,
    amount: amountIn(amount) ?? 0,
    kind,
  }));
  const total = amountIn(details.totalPayable) ?? 0;
  return [
    ...lines.filter(({ amount }) => amount > 0),
    { label: t('transactionDetails.totalPayment'), amount: total, kind: 'total' },
  ];
}

function linesOf(details: WalletTransactionDetail, t: Translate): Line[] {
  const discounts: Line[] = [
    [t('transactionDetails.pointsDiscount'), details.priceByRedeemedPoints, 'discount'],
    [t('transactionDetails.discount'), details.savedPrice, 'discount'],
  ];
  const riderTip: Line = [t('transactionDetails.riderTip'), details.riderTip];
  const refund: Line = [t('transactionDetails.refundAmount'), details.refundAmount, 'refund'];

  switch (details.orderType) {
    case 'parcel':
      return [
        [t('transactionDetails.parcelService'), details.basePrice],
        ...discounts,
        [t('transactionDetails.deliveryFee'), details.distancePrice],
        [t('transactionDetails.extraDistancePrice'), details.extraDistancePrice],
        [t('transactionDetails.expressDeliveryPrice'), details.expressDeliveryPrice],
        riderTip,
      ];
    case 'provider':
      return [
        ['Service Price', details.orderPrice],
        ...discounts,
        ['Tip', details.tip],
        ...(isCancelled(details) ? [refund] : []),
      ];
    default:
      return [
        [t('transactionDetails.subtotal'), details.orderPrice],
        [t('transactionDetails.cutleryFee'), details.cutleryPrice],
        [t('transactionDetails.minCartDiff'), details.minCartDiff],
        ...discounts,
        [t('transactionDetails.deliveryFee'), details.deliveryCharges],
        riderTip,
        ...(details.isMenuRefund === 1 ? [refund] : []),
      ];
  }
}
