import type { BookingStatus } from '@/features/bookings/types';
import { daysFromNow } from '../../core/dates';
import { afterStep, type Booking, bookings } from './bookings';
import { aboutService, priceBooking } from './placing';

const AINA = 7;
const BEN = 8;
const HOME = '12 Jalan Tun Perak, 50050 Kuala Lumpur';

type Demo = {
  /** Aina, unless it says otherwise. */
  userId?: number;
  serviceId: number;
  pricePlanId?: number;
  status: BookingStatus;
  /** Days from now. */
  booked: number;
  visit: string;
  method: string;
  issueDetails: string;
  more?: Partial<Booking>;
};

const demos: Demo[] = [
  {
    serviceId: 14,
    status: 'cancelled',
    booked: -70,
    visit: daysFromNow(-69, '15:00'),
    method: 'wallet',
    issueDetails: 'Brown water from the bathroom pipe in the morning.',
  },
  {
    serviceId: 31,
    status: 'completed',
    booked: -64,
    visit: daysFromNow(-62, '10:00'),
    method: 'wallet',
    issueDetails: 'The whole flat, please, and the windows of the living room.',
    more: { isRated: 1, canDispute: 0 },
  },
  {
    serviceId: 12,
    status: 'completed',
    booked: -43,
    visit: daysFromNow(-42, '14:30'),
    method: 'stripe',
    issueDetails: 'A check of all taps before my parents move in.',
    more: { isRated: 1 },
  },
  {
    serviceId: 29,
    status: 'rejected',
    booked: -20,
    visit: daysFromNow(-17, '09:00'),
    method: 'cod',
    issueDetails: 'The fuse for the kitchen blows once a week.',
  },
  {
    serviceId: 50,
    status: 'completed',
    booked: -6,
    visit: daysFromNow(-5, '16:00'),
    method: 'stripe',
    issueDetails: 'Cut and dry for my daughter. She is six and a little shy.',
  },
  {
    serviceId: 37,
    pricePlanId: 372,
    status: 'ongoing',
    booked: -2,
    visit: daysFromNow(0, '09:30'),
    method: 'google',
    issueDetails: 'Both units drip, the one in the bedroom also smells.',
    more: { note: 'The guard has your name. Please use the lift at the back.' },
  },
  {
    serviceId: 47,
    status: 'accepted',
    booked: -1,
    visit: daysFromNow(3, '08:00'),
    method: 'stripe',
    issueDetails: 'The hedge has grown over the gate again.',
  },
  {
    serviceId: 1,
    pricePlanId: 12,
    status: 'pending',
    booked: -0.1,
    visit: daysFromNow(2, '11:30'),
    method: 'stripe',
    issueDetails: 'The kitchen tap drips all night, and the one in the bathroom can hardly be turned.',
    more: {
      note: 'Please ring twice, the bell is quiet.',
      problemImages: ['/pictures/photos/leaking-tap.webp'],
    },
  },
  {
    userId: BEN,
    serviceId: 58,
    status: 'ongoing',
    booked: -1,
    visit: daysFromNow(0, '17:00'),
    method: 'cod',
    issueDetails: 'The screen of my phone is cracked.',
  },
];

for (const demo of demos) {
  const { userId = AINA, serviceId, pricePlanId = null, status, booked, visit, method } = demo;
  const cost = priceBooking({ providerServiceId: serviceId, pricePlanId, isRedeemedPoint: false }, userId);
  const booking = bookings.add({
    ...aboutService(serviceId),
    ...cost,
    totalPayable: cost.totalPrice,
    userId,
    status,
    dateAdded: daysFromNow(booked),
    bookingTime: visit,
    address: HOME,
    issueDetails: demo.issueDetails,
    note: '',
    paymentTypeName: method,
  });
  const wasAccepted = ['accepted', 'ongoing', 'completed'].includes(status);
  const pin = wasAccepted ? afterStep({ ...booking, status: 'accepted' }) : {};
  bookings.change(booking.id, { ...pin, ...afterStep(booking), ...demo.more });
}
