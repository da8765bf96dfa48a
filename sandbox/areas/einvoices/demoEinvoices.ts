import { daysFromNow } from '../../core/dates';
import { newId } from '../../core/records';
import '../bookings/demoBookings';
import { bookings } from '../bookings/bookings';
import '../foodOrders/demoHistory';
import { orders } from '../foodOrders/orders';
import '../parcels/demoParcels';
import { parcels } from '../parcels/parcels';
import { bills, documentOf, type Einvoice, einvoices } from './einvoices';

const userId = 7;

type Demo = Omit<Einvoice, 'id' | 'userId' | 'invoiceUrl'>;

const addDemo = (invoice: Demo, invoiceUrl: string | null = documentOf(invoice)) =>
  einvoices.add({ ...invoice, userId, invoiceUrl });

const laksa = orders.all(userId).filter(({ restaurantId }) => restaurantId === 55);
for (const { id: orderId } of laksa) {
  const dateAdded = daysFromNow(-18, '09:40');
  addDemo({ ...bills.food(orderId, userId), orderId, orderType: 'food', status: 'uploaded', dateAdded });
}

const rated = parcels.all(userId).filter(({ isRated }) => isRated);
for (const { orderId } of rated) {
  const dateAdded = daysFromNow(-2, '14:15');
  addDemo(
    { ...bills.parcel(orderId, userId), orderId, orderType: 'parcel', status: 'pending', dateAdded },
    null,
  );
}

/** Issued, but without a document yet. */
addDemo(
  {
    orderId: newId(),
    orderType: 'billing',
    status: 'uploaded',
    dateAdded: daysFromNow(-30, '23:30'),
    otaProviderName: 'Berry Mobile',
    otaTotalPrice: 30.5,
  },
  null,
);

const checkUps = bookings.all(userId).filter(({ providerServiceId }) => providerServiceId === 12);
for (const { id: orderId } of checkUps) {
  const dateAdded = daysFromNow(-41, '16:05');
  addDemo({
    ...bills.provider(orderId, userId),
    orderId,
    orderType: 'provider',
    status: 'uploaded',
    dateAdded,
  });
}
