/*
 * Builds the points history of customer 7 from what that customer has ordered, sent and booked,
 * then adds one row that makes the history agree with the balance. The loops must run before that
 * last row, and the demo bookings must be loaded before the loops.
 */
import { userRecord } from '../../core/accounts';
import { daysFromNow } from '../../core/dates';
import '../bookings/demoBookings';
import { aboutBooking, bookings } from '../bookings/bookings';
import { orders } from '../foodOrders/orders';
import { aboutOrder } from '../foodOrders/payments';
import { aboutParcel, parcels } from '../parcels/parcels';
import { addToHistory, rewardHistory } from './points';

const AINA = 7;

for (const order of orders.all(AINA)) {
  if (order.status !== 'delivered') continue;
  // One point for each full unit paid: 12.80 earns 12. An order paid without points adds no second
  // row, since addToHistory skips zero.
  addToHistory(AINA, Math.floor(order.totalPayable), order.dateAdded, aboutOrder(order));
  addToHistory(AINA, -order.pointsUsedByOrder, order.dateAdded, aboutOrder(order));
}
for (const parcel of parcels.all(AINA)) {
  const { status, totalPrice, dateAdded } = parcel;
  if (status === 'delivered') addToHistory(AINA, Math.floor(totalPrice), dateAdded, aboutParcel(parcel));
}
for (const booking of bookings.all(AINA)) {
  // A booking has its row at the time it was booked for.
  const { status, totalPayable, bookingTime } = booking;
  if (status === 'completed')
    addToHistory(AINA, Math.floor(totalPayable), bookingTime, aboutBooking(booking));
}

/** The rest of her points. */
const earned = rewardHistory
  .all(AINA)
  .reduce((sum, { type, points }) => sum + (type === 'received' ? points : -points), 0);
const points = userRecord(AINA).rewardPoints ?? 0;
// If the account has 1200 points and the rows above come to 550, this row adds 650. addToHistory
// leaves the account alone, so the balance isn't counted twice.
addToHistory(AINA, points - earned, daysFromNow(-21, '21:00'), { orderType: 'pointsConversion' });
