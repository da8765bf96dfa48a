import type {
  AddonPrices,
  Option,
  ParcelSizePrice,
  RuvoTandleWarehouse,
} from '@/features/assisted-shopping/types';
import { Records } from '../../core/records';

export const cities: Option[] = [
  { id: 1, name: 'Kuala Lumpur' },
  { id: 2, name: 'Miri' },
  { id: 3, name: 'Kota Kinabalu' },
];

type Offered = Option & { isEnabled: number };

/** The last one is out of service. */
const offered = (...names: string[]): Offered[] =>
  names.map((name, index) => ({ id: index + 1, name, isEnabled: index === names.length - 1 ? 0 : 1 }));

export const platforms = offered(
  'Kedai Kita',
  'Pasar Pintar',
  'Gudang Gembira',
  'Loka Mart',
  'Rumah Murah',
  'Bazar Biru',
  'Troli Terbang',
  'Butik Bunga',
  'Dunia Diskaun',
  'Kedai Tutup',
);

export const couriers = offered(
  'Pantas Express',
  'Burung Biru Courier',
  'Kancil Kargo',
  'Layar Logistics',
  'Merpati Mail',
  'Enggang Express',
  'Tupai Transit',
  'Helang Hantar',
  'Gajah Freight',
  'Siput Post',
);

type Warehouse = RuvoTandleWarehouse & { cityId: number; userId?: number };

export const warehouses = new Records<Warehouse>('warehouses', [
  {
    id: 1,
    cityId: 1,
    address: '12, Jalan Raja Chulan, Bukit Ceylon, 50200 Kuala Lumpur',
    lat: '3.1502',
    lng: '101.7052',
    isEnabled: 1,
  },
  {
    id: 2,
    cityId: 1,
    address: 'Lot 5, Jalan Bangsar, 59200 Kuala Lumpur',
    lat: '3.1295',
    lng: '101.6787',
    isEnabled: 1,
  },
  {
    id: 3,
    cityId: 1,
    address: '88, Jalan Genting Klang, Setapak, 53300 Kuala Lumpur',
    lat: '3.1893',
    lng: '101.7112',
    isEnabled: 1,
  },
  {
    id: 4,
    cityId: 1,
    address: '3, Jalan Kuchai Lama, 58200 Kuala Lumpur',
    lat: '3.0905',
    lng: '101.6873',
    isEnabled: 0,
  },
  { id: 5, cityId: 2, address: '27, Jalan Merbau, 98000 Miri', lat: '4.3965', lng: '113.9875', isEnabled: 1 },
  {
    id: 6,
    cityId: 2,
    address: 'Lot 1204, Jalan Miri Pujut, 98000 Miri',
    lat: '4.4232',
    lng: '114.0063',
    isEnabled: 1,
  },
]);

export const sizePrices: ParcelSizePrice[] = [
  { id: 1, size: 'S', weightRange: 'Up to 1 kg, 30 cm', priceMYR: 5, estBND: 1.5 },
  { id: 2, size: 'M', weightRange: '1 to 5 kg, 50 cm', priceMYR: 12.3, estBND: 3.7 },
  { id: 3, size: 'L', weightRange: '5 to 10 kg, 80 cm', priceMYR: 20, estBND: 6 },
  { id: 4, size: 'XL', weightRange: '10 to 30 kg, 120 cm', priceMYR: 38, estBND: 11.4 },
];

export const addonPrices: Required<AddonPrices> = {
  cartDoubleWrappingProtectionPrice: 7.4,
  cartBundleItemPrice: 2,
  cartThrowAwayPackingPrice: 1.5,
  cartHelpReturnDefectiveItemCourierPrice: 5,
  cartDropOffToMyCarPrice: 3,
};

export const INSPECTION_PRICE = 10;
