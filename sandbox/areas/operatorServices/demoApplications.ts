/*
 * Fills the bookings, as soon as the module loads, with four applications of one customer. Each
 * entry names a service by its id, which must exist in operatorServices, and gives a date and the
 * fields that differ from a new application.
 */
import { daysFromNow } from '../../core/dates';
import { type Booking, bookings } from '../bookings/bookings';
import { addWalletVoucher } from '../wallet/topups';
import { newApplication } from './applications';
import { operatorServices } from './operatorServices';

const AINA = 7;

const applications: { serviceId: number; date: string; fields: Partial<Booking> }[] = [
  { serviceId: 3, date: daysFromNow(-80, '10:40'), fields: { status: 'completed' } },
  { serviceId: 2, date: daysFromNow(-41, '16:05'), fields: { status: 'rejected' } },
  {
    serviceId: 2,
    date: daysFromNow(-20, '09:15'),
    fields: { status: 'completed', voucherCode: addWalletVoucher(AINA, 20) },
  },
  { serviceId: 1, date: daysFromNow(-1, '11:30'), fields: { status: 'submitted' } },
];

for (const { serviceId, date, fields } of applications) {
  const application = newApplication(AINA, operatorServices.get(serviceId));
  // The later spread wins, so the status of the entry replaces the one from newApplication. Both
  // dates get the same value.
  bookings.add({ ...application, ...fields, dateAdded: date, bookingTime: date });
}
