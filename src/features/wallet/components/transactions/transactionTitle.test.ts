import type { Translate } from '@/core/i18n/useTranslate';
import type { WalletTransaction } from '../../walletApi';
import { transactionTitle } from './transactionTitle';

const t = ((key: string) => key) as Translate;
const cancelled = 'online_payment_order_cancelled_refund';

test.each<[string, Partial<WalletTransaction>]>([
  ['Service Refund', { orderType: 'provider', restaurantName: 'Satay Pak Din', errorMessage: cancelled }],
  ['Parcel Refund', { orderType: 'parcel', errorMessage: 'zavito_wallet_payment_order_cancelled_refund' }],
  ['Food Refund', { restaurantName: 'Satay Pak Din', errorMessage: cancelled }],
  ['Bill Refund', { errorMessage: 'online_payment_billing_cancelled_refund' }],
  ['Satay Pak Din', { restaurantName: 'Satay Pak Din', errorMessage: cancelled.toUpperCase() }],
  ['Satay Pak Din', { orderType: 'parcel', restaurantName: 'Satay Pak Din' }],
  ['Zavito Express', { orderType: 'parcel' }],
  ['Pipe repair', { orderType: 'provider', serviceName: 'Pipe repair' }],
  ['Service Booking', { orderType: 'provider', serviceName: '' }],
  ['transactionCard.topup', {}],
])('"%s" heads %j', (title, fields) => {
  const transaction = { id: 1, dateAdded: '', type: 'credit', amount: 1, ...fields } as const;
  expect(transactionTitle(transaction, t)).toBe(title);
});
