/*
 * Fills the parcels, as soon as the module loads, with five demo parcels of the customers 7 and 8.
 * Each short entry becomes a full parcel and is then led through every status up to its own, so
 * that its time log, courier and delivery proof come from afterStep, as with real orders. takeStep
 * is left out on purpose of the loop's work: no points are given and nothing is refunded.
 */
import type { ParcelStatus } from '@/features/orders/types';
import { getAccount } from '../../core/accounts';
import { daysFromNow } from '../../core/dates';
import { places } from '../../core/places';
import { afterStep, type Parcel, parcels, STEPS } from './parcels';
import { newParcel } from './placing';

const MINUTE_MS = 60_000;
const minutesAgo = (minutes: number) => new Date(Date.now() - minutes * MINUTE_MS).toISOString();

type Demo = {
  userId: number;
  date: string;
  to: string;
  recipientName: string;
  status: ParcelStatus;
  riderTip?: number;
  fields?: Partial<Parcel>;
};

const demos: Demo[] = [
  {
    userId: 7,
    date: daysFromNow(-90, '15:05'),
    to: 'petaling-jaya',
    recipientName: 'Nurul Izzah',
    status: 'cancelled',
  },
  {
    userId: 7,
    date: daysFromNow(-48, '13:25'),
    to: 'bangsar-village',
    recipientName: 'Farah Aziz',
    status: 'delivered',
    fields: { isRated: 1 },
  },
  {
    userId: 7,
    date: daysFromNow(-12, '17:15'),
    to: 'mont-kiara',
    recipientName: 'Daniel Chong',
    status: 'delivered',
    riderTip: 2,
    fields: { deliveryInstructions: 'Please leave it with the guard at Block B.' },
  },
  {
    userId: 8,
    date: minutesAgo(55),
    to: 'brickfields',
    recipientName: 'Grace Tan',
    status: 'out_for_delivery',
    fields: { pendingChatReadCount: 3 },
  },
  {
    userId: 8,
    date: minutesAgo(4),
    to: 'perdana-gardens',
    recipientName: 'Uncle Lim',
    status: 'pending',
  },
];

for (const demo of demos) {
  const { id } = parcels.add(toParcel(demo));
  for (const [index, status] of stepsTo(demo.status).entries()) {
    // The steps lie nine minutes apart. The parcel ordered 55 minutes ago has six of them, so the
    // last one, 'out_for_delivery', comes 45 minutes after the order, which is ten minutes ago.
    const time = new Date(Date.parse(demo.date) + index * 9 * MINUTE_MS).toISOString();
    // The inner change sets the status first, since afterStep builds the new log entry from the
    // status and the log of the parcel it is given.
    parcels.change(id, afterStep(parcels.change(id, { status }), time));
  }
}

function stepsTo(status: ParcelStatus): ParcelStatus[] {
  // 'cancelled' is not in STEPS: indexOf would give -1 and the slice would be empty. Hence it has
  // a path of its own.
  return status === 'cancelled' ? ['pending', status] : STEPS.slice(0, STEPS.indexOf(status) + 1);
}

function toParcel({ userId, date, to, recipientName, riderTip = 0, fields }: Demo): Omit<Parcel, 'id'> {
  const { name, phoneNumber } = getAccount(userId).user;
  const [start] = places;
  // An unknown place id falls back to the start, so sender and recipient would be at the same
  // spot.
  const end = places.find(({ id }) => id === to) ?? start;
  const ordered = {
    vehicleTypeId: 2,
    riderTip,
    isRedeemedPoint: false,
    voucherCodeId: null,
    paymentTypeName: 'vuzezuzed',
    senderName: name,
    senderPhone: phoneNumber ?? '',
    senderAddress: start.address,
    senderLat: start.lat,
    senderLng: start.lng,
    recipientName,
    recipientPhone: '+60198765432',
    recipientAddress: `${end.name}, ${end.address}`,
    recipientLat: end.lat,
    recipientLng: end.lng,
    deliveryInstructions: '',
  };
  // The fields of the entry come last and replace the defaults, such as isRated: 1 for the 0 of a
  // new parcel.
  return { ...newParcel(ordered, userId, date), ...fields };
}
