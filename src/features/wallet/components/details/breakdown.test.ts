import type { Translate } from '@/core/i18n/useTranslate';
import type { WalletTransactionDetail } from '../../transactionsApi';
import { breakdownOf } from './breakdown';

const t = ((key: string) => key.replace('transactionDetails.', '')) as Translate;
const cancelled = 'zavito_wallet_payment_order_cancelled_refund';

test.each<[string, WalletTransactionDetail, string]>([
  [
    'a refund of removed dishes',
    { isMenuRefund: 1, orderPrice: 23.5, refundAmount: 3.5, totalPayable: 20, riderTip: 0 },
    'subtotal 23.5, refundAmount 3.5, totalPayment 20',
  ],
  ['a cancelled food order', { errorMessage: cancelled, refundAmount: 12 }, 'totalPayment 0'],
  [
    'a cancelled booking',
    { orderType: 'provider', errorMessage: cancelled, orderPrice: 12, refundAmount: 12, totalPayable: 12 },
    'Service Price 12, refundAmount 12, totalPayment 12',
  ],
  [
    'a booking of which something was removed',
    { orderType: 'provider', isMenuRefund: 1, refundAmount: 12, tip: 2 },
    'Tip 2, totalPayment 0',
  ],
  [
    'a parcel, whatever else its record holds',
    {
      orderType: 'parcel',
      basePrice: 6,
      distancePrice: 4.2,
      savedPrice: 1,
      orderPrice: 9,
      totalPayable: 9.2,
    },
    'parcelService 6, discount 1, deliveryFee 4.2, totalPayment 9.2',
  ],
  ['a bill', { orderType: 'billing', orderPrice: 0, totalPayable: 40 }, 'totalPayment 40'],
])('the total of %s', (_what, details, charges) => {
  const lines = breakdownOf(details, t).map(({ label, amount }) => `${label} ${amount}`);
  expect(lines.join(', ')).toBe(charges);
});
