import { daysFromNow } from '../../core/dates';
import { newId } from '../../core/records';
import { ledger, type Movement } from './ledger';

type About = Partial<Movement>;

const food = (restaurantName: string, picture: string): About => ({
  orderId: newId(),
  restaurantName,
  restaurantProfileUrl: `/pictures/restaurants/${picture}.webp`,
});
const parcel = (): About => ({ orderType: 'parcel', orderId: newId() });
const service = (serviceName: string): About => ({ orderType: 'provider', orderId: newId(), serviceName });

const laksa = food('Laksa Sarawak Mak Dayang', 'sarawak-laksa');
const cancelledParcel = parcel();
const cancelledRepair = service('Pipe repair');

const cancelled: About = { errorMessage: 'zavito_wallet_payment_order_cancelled_refund' };
const cancelledOnlineOrder: About = { errorMessage: 'online_payment_order_cancelled_refund' };
const cancelledBill: About = { errorMessage: 'online_payment_billing_cancelled_refund' };
const soldOut: About = { messageForAdmin: 'one dish had run out. its price is back in your wallet.' };
const late: About = { messageForAdmin: 'sorry for the late delivery. enjoy your next meal.' };

/**
 * Aina's: when, how much (below zero it went out) and what for. Top-ups, vouchers and converted points belong to
 * no order.
 */
const movements: [date: string, amount: number, about?: About][] = [
  [daysFromNow(-96, '09:12'), 50],
  [daysFromNow(-94, '12:40'), -18.9, food('Warung Mak Timah', 'nasi-lemak')],
  [daysFromNow(-90, '15:05'), -12.5, cancelledParcel],
  [daysFromNow(-90, '15:31'), 12.5, { ...cancelledParcel, ...cancelled }],
  [daysFromNow(-83, '19:20'), -24, food('Golden Lantern Dim Sum', 'dim-sum')],
  [daysFromNow(-77, '10:00'), 10],
  [daysFromNow(-71, '08:45'), 100],
  [daysFromNow(-70, '11:15'), -80, cancelledRepair],
  [daysFromNow(-69, '16:50'), 80, { ...cancelledRepair, ...cancelled }],
  [daysFromNow(-64, '09:30'), -45, service('Home cleaning')],
  [daysFromNow(-55, '20:10'), -15.8, food('Satay Pak Din', 'satay')],
  [daysFromNow(-48, '13:25'), -9.5, parcel()],
  [lastMinutesOfAMonth(), 30],
  [daysFromNow(-29, '18:55'), -21.4, laksa],
  [daysFromNow(-29, '19:20'), 6.4, { ...laksa, ...soldOut }],
  [daysFromNow(-24, '12:05'), 33.7, { ...food('Sakura Lane Sushi', 'sushi'), ...cancelledOnlineOrder }],
  [daysFromNow(-21, '21:00'), 1],
  [daysFromNow(-18, '14:35'), 20, cancelledBill],
  [daysFromNow(-15, '12:50'), -32.6, food('Sakura Lane Sushi', 'sushi')],
  [daysFromNow(-12, '17:15'), -14, parcel()],
  [daysFromNow(-9, '10:20'), 5, late],
  [daysFromNow(-6, '19:45'), -27.3, food('Nasi Kandar Seri Mutiara', 'nasi-kandar')],
  [daysFromNow(-4, '08:30'), 20],
  [daysFromNow(-2, '16:10'), -7.5, food('Mutiara Bubble Tea', 'bubble-tea')],
  [daysFromNow(-1, '12:30'), -10.1, food('Warung Mak Timah', 'nasi-lemak')],
];

for (const [dateAdded, amount, about] of movements) {
  const type = amount > 0 ? 'credit' : 'debit';
  ledger.add({ userId: 7, dateAdded, type, amount: Math.abs(amount), ...about });
}

/** Read in another time zone than UTC, this lies in the next month. */
function lastMinutesOfAMonth(): string {
  const now = new Date();
  return new Date(Date.UTC(now.getUTCFullYear(), now.getUTCMonth(), 0, 23, 30)).toISOString();
}
