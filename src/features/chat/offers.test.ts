import { type ChatOffer, priceOfOffer, readOffer, stateOfOffer } from './offers';

const offer = { serviceId: 5, price: 120, title: 'New tap' };

test.each([
  ['in its own field', { type: 'offer', message: '', offerDetails: offer }, offer],
  ['as text', { type: 'offer', message: JSON.stringify(offer) }, offer],
  ['as an ordinary text', { message: JSON.stringify(offer) }, offer],
  ['without a price', { type: 'normal', message: '{"serviceId":5}' }, undefined],
  ['without a service', { type: 'normal', message: '{"serviceId":0,"price":5}' }, undefined],
  ['as a picture', { type: 'image', message: JSON.stringify(offer) }, undefined],
  ['as plain words', { type: 'offer', message: 'An offer' }, undefined],
  ['as "null"', { type: 'normal', message: 'null' }, undefined],
  [
    'with a title that can not be shown',
    { type: 'normal', message: '{"serviceId":5,"price":120,"title":{"a":1},"revisions":[2]}' },
    { serviceId: 5, price: 120 },
  ],
] as const)('an offer %s is read safely', (_, message, expected) => {
  expect(readOffer(message)).toEqual(expected);
});

test.each<[ChatOffer['price'], number | null]>([
  [120, 120],
  ['80.50', 80.5],
  ['a lot', null],
  ['', null],
  [-5, null],
  [undefined, null],
])('an offer for %p costs %p', (price, expected) => {
  expect(priceOfOffer({ serviceId: 5, price })).toBe(expected);
});

test.each([
  [{ isBooked: 1, isWithdrawn: true }, 'booked'],
  [{ isBooked: 0, isWithdrawn: true }, 'withdrawn'],
  [{ isBooked: false }, 'open'],
])('%j is %s', (flags, expected) => {
  expect(stateOfOffer({ serviceId: 5, ...flags })).toBe(expected);
});
