import { canCancel, canDispute, canRate, canRequestInvoice, isCalledOff } from './bookingRules';
import type { ServiceBooking } from './types';

/** The backend's answers differ in type and letter case. */
test.each<[object, string]>([
  [{ status: 'Pending' }, 'cancel'],
  [{ status: 'accepted', isRated: 0, canDispute: 1 }, ''],
  [{ status: 'completed', isRated: 0, canDispute: 1, canRequestEinvoice: true }, 'rate dispute invoice'],
  [{ status: 'completed', isRated: 1, canDispute: true, canRequestEinvoice: 1 }, 'dispute invoice'],
  [{ status: 'completed', isRated: false, canDispute: 0, canRequestEinvoice: 0 }, ''],
  [{ status: 'Completed', isRated: 0, canDispute: 1 }, ''],
])('%j can be handled so: %s', (fields, expected) => {
  const booking = fields as ServiceBooking;
  const actions = {
    cancel: canCancel(booking),
    rate: canRate(booking),
    dispute: canDispute(booking),
    invoice: canRequestInvoice(booking),
  };
  const possible = Object.entries(actions).filter(([, isPossible]) => isPossible);
  expect(possible.map(([name]) => name).join(' ')).toBe(expected);
});

test.each<[boolean, Partial<ServiceBooking>]>([
  [true, { status: 'rejected' }],
  [true, { status: 'cancelled', pin: '1234' }],
  // The customer may have done it, also on another phone.
  [false, { status: 'cancelled', pin: null }],
  [false, { status: 'completed', pin: '1234' }],
  [false, { status: 'rejected', isZavitoService: 1 }],
])('that the provider has called it off is %s for %j', (expected, booking) => {
  expect(isCalledOff(booking as ServiceBooking)).toBe(expected);
});
