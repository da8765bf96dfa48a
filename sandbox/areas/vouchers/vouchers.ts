import type { Voucher as VoucherRecord } from '@/core/store/records';
import { daysFromNow } from '../../core/dates';
import { type Item, Records } from '../../core/records';

/** With a `userId` the voucher is reserved for that customer. */
export type Voucher = Item &
  Omit<Required<VoucherRecord>, 'userId' | 'restaurantName' | 'imageUrl'> & {
    code: string;
    /** For vouchers that are valid in all restaurants. */
    picture: string | null;
  };

const ordinary = {
  maxCapped: null,
  minCartValue: null,
  maxRedeemCount: 1000,
  maxRedeemPerUser: 5,
  isParcelDiscount: 0,
  restaurantId: null,
  picture: null,
  expireDate: daysFromNow(30, '15:59'),
};

export const vouchers = new Records<Voucher>('vouchers', [
  {
    ...ordinary,
    id: 1,
    code: 'TIMAH10',
    title: '10% off your meal',
    description: 'Ten percent off everything that Mak Timah cooks.',
    type: 'discount',
    discount: 10,
    maxCapped: 8,
    minCartValue: 15,
    restaurantId: 42,
  },
  {
    ...ordinary,
    id: 2,
    code: 'KUIHTIME',
    title: '15% off kuih and drinks',
    description: 'For a long afternoon with a plate of kuih.',
    type: 'menu_discount',
    discount: 15,
    maxCapped: 5,
    restaurantId: 42,
  },
  {
    ...ordinary,
    id: 3,
    code: 'SAVE5',
    title: 'RM 5 off from RM 30',
    description: 'Five ringgit off any order from RM 30.',
    type: 'price_off',
    discount: 5,
    minCartValue: 30,
    picture: '/pictures/vouchers/price-off.webp',
  },
  {
    ...ordinary,
    id: 4,
    code: 'FREERIDE',
    title: 'Free delivery',
    description: 'We pay the rider.',
    type: 'free_delivery',
    discount: 0,
    minCartValue: 25,
    picture: '/pictures/vouchers/free-delivery.webp',
  },
  {
    ...ordinary,
    id: 5,
    code: 'BISTARI',
    title: 'Free delivery from RM 12',
    description: 'Five rotis and a tea are enough.',
    type: 'free_delivery',
    discount: 0,
    minCartValue: 12,
    restaurantId: 50,
  },
  {
    ...ordinary,
    id: 6,
    code: 'BURGERNIGHT',
    title: 'RM 6 off burgers',
    description: 'Six ringgit off from RM 35.',
    type: 'price_off',
    discount: 6,
    minCartValue: 35,
    restaurantId: 59,
  },
  {
    ...ordinary,
    id: 7,
    code: 'CENDOL20',
    title: '20% off anything cold',
    description: 'Because it is hot outside.',
    type: 'discount',
    discount: 20,
    maxCapped: 5,
    restaurantId: 64,
  },
  {
    ...ordinary,
    id: 8,
    code: 'SUSHI12',
    title: '12% off sushi',
    description: 'Twelve percent off from RM 40.',
    type: 'discount',
    discount: 12,
    maxCapped: 12,
    minCartValue: 40,
    restaurantId: 49,
  },
  {
    ...ordinary,
    id: 9,
    code: 'LASTMONTH',
    title: '30% off',
    description: 'Last month’s welcome.',
    type: 'discount',
    discount: 30,
    expireDate: daysFromNow(-3, '15:59'),
  },
]);

vouchers.add({
  ...ordinary,
  userId: 7,
  code: 'FORAINA',
  title: 'RM 8 off, just for you',
  description: 'Thank you for a hundred orders.',
  type: 'price_off',
  discount: 8,
  minCartValue: 20,
  maxRedeemPerUser: 1,
  picture: '/pictures/vouchers/welcome.webp',
});

/** Vouchers that the customer can still use. */
export function currentVouchers(userId: number): Voucher[] {
  return vouchers.all(userId).filter((voucher) => !hasExpired(voucher));
}

export function hasExpired({ expireDate }: Voucher): boolean {
  return Date.parse(expireDate) < Date.now();
}
