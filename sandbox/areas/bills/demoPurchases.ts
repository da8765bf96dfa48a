import { daysFromNow } from '../../core/dates';
import { products } from './products';
import { purchases, TYPES } from './purchases';

const AINA = 7;

type Row = [daysAgo: number, time: string, productId: number, amount: number, number: string | null];

const rows: Row[] = [
  [1, '11:20', 1, 10, '0123456789'],
  [3, '23:40', 16, 86, '220145678901'],
  [6, '08:15', 9, 25, null],
  [9, '19:02', 21, 20, '81234567890'],
  [13, '12:30', 6, 30, '60123456789'],
  [17, '10:05', 17, 23, '88123401'],
  [20, '15:45', 12, 98, '0123456789'],
  [24, '09:10', 2, 5, '0198765432'],
];

const STATUSES = ['SUCCESS', 'PAYMENT_ACCEPTED', 'SUCCESS', 'FAILED', 'SUCCESS', 'REFUNDED', 'SUCCESS'];

/** 25 purchases of every kind, in every status. */
for (let index = 0; index < 25; index++) {
  const [daysAgo, time, productId, amount, phoneNumber] = rows[index % rows.length];
  const { name, kind, picture, convenienceFee } = products.get(productId);
  const status = STATUSES[index % STATUSES.length];
  purchases.add({
    userId: AINA,
    userNumber: phoneNumber ?? '',
    transactionType: TYPES[kind],
    status,
    name,
    ...(kind === 'international' ? { countryIcon: picture } : { imageUrl: picture }),
    dateAdded: daysFromNow(-daysAgo - 26 * Math.floor(index / rows.length), time),
    amount,
    convenienceFee,
    paymentTypeName: index % 3 === 1 ? 'stripe' : 'vuzezuzed',
    phoneNumber,
    canRequestEinvoice: status === 'SUCCESS' ? 1 : 0,
  });
}
