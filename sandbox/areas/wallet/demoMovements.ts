import { roundToSen } from '@/core/utils/money';
import { daysFromNow } from '../../core/dates';
import '../bookings/demoBookings';
import { aboutBooking, bookings } from '../bookings/bookings';
import { priceOfLine } from '../foodOrders/lines';
import { orders } from '../foodOrders/orders';
import { aboutOrder } from '../foodOrders/payments';
import { aboutParcel, parcels } from '../parcels/parcels';
import { rewardHistory } from '../rewards/points';
import { balanceOf, ledger, type Movement } from './ledger';
import { isByWallet, refundMark } from './payments';

// Must be loaded first: some points were converted to money.
import '../rewards/demoRewards';

const AINA = 7;
const BALANCE = 50;
const HOUR_MS = 60 * 60_000;

type About = Partial<Movement>;

const later = (date: string) => new Date(Date.parse(date) + HOUR_MS).toISOString();

/** `amount` is negative for payments. Top-ups, vouchers and converted points have no order. */
function move(dateAdded: string, amount: number, about?: About): void {
  const type = amount > 0 ? 'credit' : 'debit';
  ledger.add({ userId: AINA, dateAdded, type, amount: Math.abs(amount), ...about });
}

for (const order of orders.all(AINA)) {
  const { dateAdded, status, totalPayable, paymentTypeName, deletedLines } = order;
  const about = aboutOrder(order);
  if (isByWallet(order)) move(dateAdded, -totalPayable, about);
  if (status === 'cancelled' && paymentTypeName !== 'cod') {
    move(later(dateAdded), totalPayable, { ...about, ...refundMark(order) });
  }
  for (const line of deletedLines) {
    const messageForAdmin = 'one dish had run out. its price is back in your wallet.';
    move(later(dateAdded), priceOfLine(line, AINA), { ...about, messageForAdmin, isMenuRefund: 1 });
  }
}

for (const parcel of parcels.all(AINA)) {
  const { dateAdded, status, totalPrice } = parcel;
  const about = aboutParcel(parcel);
  move(dateAdded, -totalPrice, about);
  if (status === 'cancelled') move(later(dateAdded), totalPrice, { ...about, ...refundMark(parcel) });
}

for (const booking of bookings.all(AINA).filter(isByWallet)) {
  const { dateAdded, status, totalPayable } = booking;
  const about = aboutBooking(booking);
  move(dateAdded, -totalPayable, about);
  if (status === 'cancelled') move(later(dateAdded), totalPayable, { ...about, ...refundMark(booking) });
}

for (const { dateAdded, orderType, amount } of rewardHistory.all(AINA)) {
  if (orderType === 'pointsConversion') move(dateAdded, amount);
}

move(daysFromNow(-120, '09:12'), 50);
move(daysFromNow(-77, '10:00'), 10);
move(daysFromNow(-71, '08:45'), 100);
move(lastMinutesOfAMonth(), 30);
move(daysFromNow(-4, '08:30'), 20);
move(daysFromNow(-24, '14:35'), roundToSen(BALANCE - balanceOf(AINA)), {
  errorMessage: 'online_payment_billing_cancelled_refund',
});

/** In the wrong time zone, this date would fall into the next month. */
function lastMinutesOfAMonth(): string {
  const now = new Date();
  return new Date(Date.UTC(now.getUTCFullYear(), now.getUTCMonth(), 0, 23, 30)).toISOString();
}
