import type { ServiceBooking } from '@/features/bookings/types';
import { push } from '../../core/pushes';
import { tell } from '../../core/realtime';
import { type Item, type OtherSide, Records } from '../../core/records';
import { changePoints } from '../rewards/points';
import type { About } from '../wallet/ledger';
import { refundOrder } from '../wallet/payments';

/** What the wallet and invoices show too. */
type Billed = 'serviceName' | 'providerName' | 'address' | 'canRequestEinvoice';

/** Bookings of providers, and applications for services of the operator (`isZavitoService` 1). */
export type Booking = Item &
  Omit<ServiceBooking, 'bookingTime' | 'paymentTypeName' | Billed> & {
    userId: number;
    dateAdded: string;
    serviceName?: string;
    providerName?: string;
    address?: string;
    canRequestEinvoice?: number;
    bookingTime: string;
    paymentTypeName: string;
    problemImages?: string[];
    /** For the wallet's details. */
    serviceImage?: string;
  };

export const bookings = new Records<Booking>('bookings');

const provider: OtherSide<Booking> = {
  next({ status }) {
    const next = { pending: 'accepted', accepted: 'ongoing', ongoing: 'completed' } as const;
    return status in next ? { status: next[status as keyof typeof next] } : undefined;
  },
  after(booking) {
    const { id, userId, status } = booking;
    bookings.change(id, afterStep(booking));
    if (status === 'completed') changePoints(userId, Math.floor(booking.totalPayable), aboutBooking(booking));
    if (status === 'rejected' || status === 'cancelled') refundBooking(booking);
    if (status !== 'ongoing') push(userId, { type: `booking_${status}`, bookingId: id });
  },
};

let operator: OtherSide<Booking> = {};

/** Registers how the operator handles applications for its services. `after` is called for each new status. */
export function setOperator(side: OtherSide<Booking>): void {
  operator = side;
}

const sideOf = ({ isZavitoService }: Booking) => (isZavitoService ? operator : provider);

bookings.otherSide = {
  next: (booking) => sideOf(booking).next?.(booking),
  after(booking, before) {
    if (booking.status === before.status) return;
    sideOf(booking).after?.(booking, before);
    tell(booking.userId, { event_name: 'BOOKING_STATUS_UPDATE', bookingId: booking.id });
  },
};

/** The fields that change with a new status. */
export function afterStep({ id, status, pin }: Booking): Partial<Booking> {
  if (status === 'accepted') return { pin: pin ?? String(1000 + ((id * 7919) % 9000)) };
  if (status === 'completed') return { isRated: 0, canDispute: 1, canRequestEinvoice: 1 };
  return {};
}

/** Gives money and points back. */
export function refundBooking(booking: Booking): void {
  const { userId, totalPayable, pointsUsedByOrder } = booking;
  refundOrder(booking, totalPayable, aboutBooking(booking));
  changePoints(userId, pointsUsedByOrder, aboutBooking(booking));
}

/** Describes the booking in wallet and points history. */
export function aboutBooking({ id, serviceName }: Pick<Booking, 'id' | 'serviceName'>) {
  return { orderType: 'provider', orderId: id, serviceName } as const satisfies About;
}
