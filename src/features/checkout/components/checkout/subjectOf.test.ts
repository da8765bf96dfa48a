import { type Checkout, type DeliveryAddress, NOTHING_CHOSEN } from '@/core/store/checkoutSlice';
import { toCostRequest } from '../../foodBasket';
import { subjectOf } from './subjectOf';

const home: DeliveryAddress = {
  addressId: 1,
  address: '7 Jalan Ipoh',
  lat: 3.1,
  lng: 101.7,
  contactName: 'Aina',
  contactPhone: '+60123456785',
};
const slotAt = (hour: string) => ({ timeSlot: `${hour}:00 PM`, slotISODate: `2027-01-02T${hour}:00:00Z` });
const lunch: Partial<Checkout> = {
  userAddress: home,
  scheduledDate: '2027-01-02',
  scheduledTime: slotAt('12'),
};

test.each<[string, Partial<Checkout>, earlier: string, cart: string]>([
  ['for dinner', { scheduledTime: slotAt('07') }, 'id', 'details'],
  ['to another address', { userAddress: { ...home, addressId: 2 } }, 'id', 'details'],
  ['to a corrected address', { userAddress: { ...home, address: '7A Jalan Ipoh' } }, 'address', 'address'],
  ['with points', { usePoints: true }, 'details', 'details'],
])('an order %s is told from the one before', (_what, change, earlier, cart) => {
  const findChange = (reOrder: boolean) => {
    const [one, other] = [lunch, { ...lunch, ...change }].map((chosen) => {
      const checkout = { ...NOTHING_CHOSEN, ...chosen };
      const request = toCostRequest({
        orderId: 3,
        restaurantId: 42,
        userId: 7,
        lines: [],
        voucherId: null,
        usePoints: checkout.usePoints,
        isSelfPickup: false,
      });
      return subjectOf({ id: 3, reOrder, restaurant: { name: 'Satay' }, lines: [], request, checkout });
    });
    const fields = ['id', 'details', 'address'] as const;
    return fields.find((field) => JSON.stringify(one[field]) !== JSON.stringify(other[field]));
  };
  expect([findChange(true), findChange(false)]).toEqual([earlier, cart]);
});
