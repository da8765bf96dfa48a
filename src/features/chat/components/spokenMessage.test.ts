import { spokenMessage } from './spokenMessage';

const message = { id: 1, message: 'On my way', senderId: 2, dateAdded: '' };
const offerDetails = { serviceId: 5, title: 'New tap', price: '120' };

test.each([
  [message, 'Ben: On my way'],
  [{ ...message, type: 'image' as const }, 'Ben: Picture'],
  [{ ...message, type: 'offer' as const, offerDetails }, 'Ben: Offer, New tap, RM 120.00'],
])('of %j is said "%s"', (row, text) => {
  expect(spokenMessage(row, 'Ben')).toBe(text);
});
