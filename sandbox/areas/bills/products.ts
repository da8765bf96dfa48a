/*
 * Holds the catalogue of billing products and the data packages. The helpers product and country
 * turn short rows into full records while the module loads, numbering them in the order of the
 * calls. The limits and denominations set here are what a purchase is later checked against. Data
 * products carry no denominations, since their prices come from packagesFor, which picks a list by
 * the phone number.
 */
import type { BillingProductInfo, DataPackage } from '@/features/bills/types';
import { type Item, Records } from '../../core/records';

/** What the app asks for: top-ups as "prepaid", "data" or "game", bills as "phone" or "utility". */
type Kind = 'prepaid' | 'data' | 'game' | 'phone' | 'utility' | 'international';

/** A provider, or a country, with what it sells. */
export type Product = Item & {
  kind: Kind;
  name: string;
  picture: string;
  /**
   * Without it a product can be listed but not bought, because purchases are matched by the code
   * in info.
   */
  info?: BillingProductInfo;
  convenienceFee: number;
  /** Calling code of a country. */
  phoneCode?: number;
};

/**
 * What a row of the catalogue may set: any field of info except the validator, which product
 * builds from limits.
 */
type Details = Partial<Omit<BillingProductInfo, 'validator'>> & {
  /** Least and most characters of the number, then least and most ringgit. */
  limits: [number, number, number, number];
  /**
   * Becomes 0.5 when left out. An explicit 0 stays 0 and makes the product free of a fee.
   */
  fee?: number;
};

/**
 * Ids follow the order of the calls, and the demo purchases refer to products by these numbers. A
 * row put in the middle shifts the ids and the derived codes of all rows after it, so new rows are
 * best added at the end.
 */
let lastId = 0;

function product(
  kind: Kind,
  name: string,
  picture: string,
  { limits, fee = 0.5, ...details }: Details,
): Product {
  lastId += 1;
  const [min_length, max_length, min_amount, max_amount] = limits;
  const validator = { min_length, max_length, min_amount, max_amount };
  // Two letters of the kind and the id: the sixth row, of the kind 'data', gets DA6.
  const code = `${kind.slice(0, 2).toUpperCase()}${lastId}`;
  // The details come last so that a row can replace the defaults, as Sun Mobile does with its code
  // CR1 and Berry Mobile with the status 'MAINTENANCE'.
  const info = { code, name, img_src: picture, status: 'AVAILABLE', validator, ...details };
  return { id: lastId, kind, name, picture, info, convenienceFee: fee };
}

const biller = (name: string) => `/pictures/billers/${name}.webp`;
const tiles = (...amounts: number[]) => amounts.map((amount) => ({ amount }));

/**
 * The rate is foreign money for one ringgit, and results are rounded to whole units. For
 * Indonesia, 10 ringgit times 3600 shows as "IDR 36,000"; for Brunei, 10 times 0.3 gives 3. The
 * phoneCode is added outside product, and it is what marks a record as a country.
 */
const country = (name: string, flag: string, phoneCode: number, currency: string, rate: number): Product => ({
  ...product('international', name, `/pictures/countries/${flag}.webp`, {
    limits: [8, 13, 5, 200],
    fee: 1,
    denomination_options: [10, 20, 50, 100].map((amount) => ({
      amount,
      convertedAmount: Math.round(amount * rate),
      convertedCurrency: `${currency} ${Math.round(amount * rate).toLocaleString('en-US')}`,
    })),
  }),
  phoneCode,
});

/**
 * Galaxy Cards loses its info only after product has run, so it still uses up id 11 and Sun
 * Postpaid gets 12.
 */
export const products = new Records<Product>('billingProducts', [
  product('prepaid', 'Sun Mobile', biller('mobile-sun'), {
    code: 'CR1',
    limits: [10, 12, 5, 50],
    denomination_options: tiles(5, 10, 30, 100),
  }),
  product('prepaid', 'Ocean Mobile', biller('mobile-ocean'), {
    limits: [10, 12, 5, 100],
    denomination_options: tiles(5, 10, 20, 30, 50, 100),
  }),
  product('prepaid', 'Leaf Mobile', biller('mobile-leaf'), {
    limits: [10, 12, 10, 100],
    denomination_options: tiles(10, 30, 50, 100),
  }),
  product('prepaid', 'Berry Mobile', biller('mobile-berry'), {
    status: 'MAINTENANCE',
    limits: [10, 12, 5, 100],
  }),
  product('prepaid', 'Star Television', biller('television'), {
    code: 'NJOI',
    limits: [8, 12, 10, 100],
    denomination_options: tiles(10, 30, 50),
  }),
  product('data', 'Sun Data', biller('mobile-sun'), { limits: [10, 12, 1, 100] }),
  product('data', 'Ocean Data', biller('mobile-ocean'), { limits: [10, 12, 1, 100], fee: 0 }),
  product('data', 'Leaf Data', biller('mobile-leaf'), { limits: [10, 12, 1, 100] }),
  product('game', 'Arena of Clouds', biller('game-arena'), {
    limits: [1, 20, 1, 500],
    fields: [
      { name: 'userid', type: 'number' },
      { name: 'zoneid', type: 'number' },
    ],
    denomination_options: [
      { amount: 5, text: '86 Diamonds' },
      { amount: 10, text: '172 Diamonds' },
      { amount: 25, text: '429 + 28 Diamonds' },
      { amount: 50, text: '878 + 90 Diamonds' },
      { amount: 50, text: 'Weekly Cloud Pass, 5 weeks' },
    ],
  }),
  product('game', 'Quest Island', biller('game-quest'), {
    limits: [1, 20, 1, 500],
    fee: 0,
    denomination_options: [
      { amount: 4.9, text: '60 Shells' },
      { amount: 19.9, text: '300 Shells' },
      { amount: 49.9, text: '980 Shells' },
    ],
  }),
  {
    ...product('game', 'Galaxy Cards', biller('game-arena'), { limits: [1, 20, 1, 500] }),
    info: undefined,
  },
  product('phone', 'Sun Postpaid', biller('mobile-sun'), { limits: [10, 12, 10, 500] }),
  product('phone', 'Ocean Postpaid', biller('mobile-ocean'), { limits: [10, 12, 10, 500] }),
  product('phone', 'Home Fibre', biller('internet'), { limits: [8, 12, 5, 500], fee: 1 }),
  product('phone', 'Berry Postpaid', biller('mobile-berry'), {
    status: 'MAINTENANCE',
    limits: [10, 12, 10, 500],
  }),
  product('utility', 'City Electricity', biller('electricity'), { limits: [12, 12, 10, 500], fee: 1 }),
  product('utility', 'River Water', biller('water'), { limits: [6, 14, 5, 500], fee: 1 }),
  /** Takes more than the operator can sell. */
  product('utility', 'Harbour Power for Business', biller('electricity'), {
    limits: [10, 14, 10, 5000],
    fee: 2,
  }),
  country('Bangladesh', 'bangladesh', 880, 'BDT', 27),
  country('Brunei', 'brunei', 673, 'BND', 0.3),
  country('Indonesia', 'indonesia', 62, 'IDR', 3600),
  country('Malaysia', 'malaysia', 60, 'MYR', 1),
  country('Singapore', 'singapore', 65, 'SGD', 0.3),
  country('Thailand', 'thailand', 66, 'THB', 7.8),
  country('Vietnam', 'vietnam', 84, 'VND', 5700),
]);

const packages = (...rows: [amount: number, description: string][]): DataPackage[] =>
  rows.map(([amount, description]) => ({ amount, description }));

/**
 * The last digit modulo the number of lists picks the offer: a number ending in 4 gets the first
 * list, one ending in 7 the second. Numbers ending in 000 get none. A third list would change the
 * offer of many numbers, including the one in the test.
 */
const dataPackages = [
  packages(
    [5, '1 GB for 1 day'],
    [12, '5 GB for 7 days, with unlimited chats'],
    [30, '25 GB for 30 days'],
    [45, '60 GB for 30 days, hotspot included'],
  ),
  packages([8, '3 GB for 3 days'], [35, '40 GB for 30 days, videos free of charge']),
];

/** Each number gets one of two offers, or none. */
export const packagesFor = (phoneNumber: string): DataPackage[] =>
  phoneNumber.endsWith('000') ? [] : dataPackages[Number(phoneNumber.slice(-1)) % dataPackages.length];
