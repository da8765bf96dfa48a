import type { MarketplaceCartLine } from '../types';

/** What the cart holds whenever the marketplace is opened. */
export const SAMPLE_CART: MarketplaceCartLine[] = [
  {
    id: 'p1',
    title: 'Wireless Noise Cancelling Earbuds',
    seller: 'TechMart MY',
    sellerVerified: true,
    icon: 'headphones',
    iconBg: '#1565C0',
    price: 89.9,
    qty: 1,
  },
  {
    id: 'p3',
    title: 'Adjustable Laptop Stand',
    seller: 'TechMart MY',
    sellerVerified: true,
    icon: 'laptop',
    iconBg: '#2E7D32',
    price: 45,
    qty: 1,
  },
  {
    id: 'p8',
    title: 'Vitamin C Brightening Serum',
    seller: 'GlowUp Beauty',
    sellerVerified: true,
    icon: 'bottle-tonic-outline',
    iconBg: '#F57F17',
    price: 55,
    qty: 2,
  },
  {
    id: 'p7',
    title: 'Non-Slip Yoga Mat 6mm',
    seller: 'FitLife Store',
    sellerVerified: true,
    icon: 'yoga',
    iconBg: '#6A1B9A',
    price: 39.9,
    qty: 1,
  },
];
