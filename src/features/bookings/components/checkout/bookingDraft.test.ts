import { rootReducer } from '@/core/store/rootReducer';
import { draftIn, type ServiceDraft, setServiceDetails } from '@/core/store/serviceCheckoutSlice';
import { findObstacle, subjectOf, toBooking } from './bookingDraft';

/** Half past eleven, wherever the tests run. */
const visit = new Date('2026-12-21T11:30:00');

function draftWith(fields: Partial<ServiceDraft>): ServiceDraft {
  const filled = { serviceId: 5, providerId: 31, date: visit.toISOString(), latitude: 3.1, longitude: 101.7 };
  return draftIn(
    rootReducer(undefined, setServiceDetails({ draft: 1, ...filled, ...fields })).serviceCheckout,
    1,
  );
}

test.each<[string, Partial<ServiceDraft>, string[], object, string[]]>([
  ['a plan', { pricePlanId: 51, address: 'Home' }, [], { pricePlanId: 51, address: 'Home' }, ['orderPrice']],
  ['an offer', { orderPrice: 120 }, [], { pricePlanId: null, orderPrice: 120 }, []],
  ['photos', {}, ['https://a'], { problemImages: ['https://a'] }, []],
  ['no photos', {}, [], {}, ['problemImages']],
])('a booking with %s is sent with what the backend expects', (_, fields, photos, sent, missing) => {
  const booking = toBooking(draftWith(fields), 7, photos);
  expect(booking).toMatchObject({
    bookingTime: '2026-12-21 11:30:00',
    userId: 7,
    providerServiceId: 5,
    ...sent,
  });
  for (const field of missing) expect(booking).not.toHaveProperty(field);
});

test.each(['serviceId', 'providerId', 'date', 'latitude', 'longitude'])(
  'nothing is booked without %s',
  (field) => {
    expect(toBooking(draftWith({ [field]: null }), 7, [])).toBeNull();
  },
);

test.each([
  [{ paymentMethod: '' }, -1, 'Please select a payment method'],
  [{ paymentMethod: 'wallet' }, -1, null],
  [{ paymentMethod: 'wallet' }, 0, 'Please select a time at least one hour from now.'],
  [{ paymentMethod: 'wallet', date: null }, 0, 'Please select a time at least one hour from now.'],
])('%j is checked %i ms after the visit should begin: %s', (fields, later, expected) => {
  expect(findObstacle(draftWith(fields), visit.getTime() + later)).toBe(expected);
});

test.each<[string, Partial<ServiceDraft>, visit: string | undefined, offer: string | undefined]>([
  ['at another time', { date: '2026-12-21T15:00:00Z' }, 'id', 'details'],
  ['at another place', { latitude: 3.2 }, 'places', 'details'],
  ['at a corrected address', { address: '7 Jalan Ipoh, back door' }, 'address', 'address'],
  ['with another plan', { pricePlanId: 52 }, 'details', 'details'],
  ['by another method', { paymentMethod: 'wallet' }, undefined, undefined],
])('a visit %s is told from the one before', (_what, change, visit, offer) => {
  const findChange = (chatOffer?: { messageId: number }) => {
    const [one, other] = [{}, change].map((fields) =>
      subjectOf(draftWith({ address: '7 Jalan Ipoh', ...fields }), chatOffer),
    );
    const fields = ['id', 'places', 'details', 'address'] as const;
    return fields.find((field) => JSON.stringify(one[field]) !== JSON.stringify(other[field]));
  };
  expect([findChange(), findChange({ messageId: 4 })]).toEqual([visit, offer]);
});
