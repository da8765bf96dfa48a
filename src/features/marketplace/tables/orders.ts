/*
 * Supplies the sample orders together with the tables for showing them: colours by status, the
 * tabs and the delivery steps. An order's `status` is the key into the colours and the tabs, while
 * its `deliveryStep` is an index into the steps. Items are copies of product data, so a change in
 * the catalogue does not reach them.
 */
import { colors } from '@/core/config/theme';
import type { MarketplaceOrder, MarketplaceOrderItem, MarketplaceOrderStatus } from '../types';

const earbuds: MarketplaceOrderItem = {
  title: 'Wireless Noise Cancelling Earbuds',
  icon: 'headphones',
  iconBg: '#1565C0',
  qty: 1,
  price: 89.9,
};
const laptopStand: MarketplaceOrderItem = {
  title: 'Adjustable Laptop Stand',
  icon: 'laptop',
  iconBg: '#2E7D32',
  qty: 1,
  price: 45,
};
const watch: MarketplaceOrderItem = {
  title: 'Smart Fitness Watch',
  icon: 'watch',
  iconBg: '#263238',
  qty: 1,
  price: 199,
};
const shoes: MarketplaceOrderItem = {
  title: 'Professional Running Shoes',
  icon: 'shoe-sneaker',
  iconBg: '#C62828',
  qty: 1,
  price: 129,
};
/**
 * `price` covers the whole line: two at 55 make 110. Multiplying it by `qty` again would count the
 * quantity twice.
 */
const serum: MarketplaceOrderItem = {
  title: 'Vitamin C Brightening Serum',
  icon: 'bottle-tonic-outline',
  iconBg: '#F57F17',
  qty: 2,
  price: 110,
};
const diffuser: MarketplaceOrderItem = {
  title: 'Aromatherapy Diffuser & Oil Set',
  icon: 'candle',
  iconBg: '#00838F',
  qty: 1,
  price: 32,
};
const dress: MarketplaceOrderItem = {
  title: 'Floral Wrap Midi Dress',
  icon: 'hanger',
  iconBg: '#AD1457',
  qty: 1,
  price: 65,
};

/**
 * `total` is typed in, not computed, and has to equal the sum of the line prices: 89.9 + 45 =
 * 134.9 for the first order, 110 + 32 = 142 for the fourth. Dates and delivery estimates are plain
 * text, so "Today" does not follow the clock. Only the active orders carry tracking and a step,
 * and only the cancelled one a reason.
 */
export const ORDERS: readonly MarketplaceOrder[] = [
  {
    id: 'ORD-20241201-001',
    date: '1 Dec 2024',
    status: 'active',
    statusLabel: 'Out for Delivery',
    trackingCode: 'JT2409110012345',
    estimatedDelivery: 'Today, by 8 PM',
    deliveryStep: 2,
    items: [earbuds, laptopStand],
    total: 134.9,
  },
  {
    id: 'ORD-20241128-002',
    date: '28 Nov 2024',
    status: 'active',
    statusLabel: 'Shipped',
    trackingCode: 'POS2411280098765',
    estimatedDelivery: 'Tomorrow, 3 Dec',
    deliveryStep: 1,
    items: [watch],
    total: 199,
  },
  {
    id: 'ORD-20241120-003',
    date: '20 Nov 2024',
    status: 'completed',
    statusLabel: 'Delivered',
    items: [shoes],
    total: 129,
  },
  {
    id: 'ORD-20241115-004',
    date: '15 Nov 2024',
    status: 'completed',
    statusLabel: 'Delivered',
    items: [serum, diffuser],
    total: 142,
  },
  {
    id: 'ORD-20241109-005',
    date: '9 Nov 2024',
    status: 'cancelled',
    statusLabel: 'Cancelled',
    cancelReason: 'Item out of stock',
    items: [dress],
    total: 65,
  },
];

/** Also the colour of the step that an order has reached. */
export const ACTIVE_COLOR = '#1565C0';

/**
 * The `satisfies` makes a status without colours a compile error, while `as const` keeps the exact
 * values.
 */
export const STATUS_CONFIG = {
  active: { color: ACTIVE_COLOR, bg: '#E3F2FD' },
  completed: { color: colors.success, bg: '#E8F5E9' },
  cancelled: { color: colors.danger, bg: colors.dangerLight },
} as const satisfies Record<MarketplaceOrderStatus, { color: string; bg: string }>;

/**
 * Unlike the colours above, a status missing from this list is not reported by the compiler.
 */
export const TABS = [
  { key: 'active', label: 'Active' },
  { key: 'completed', label: 'Completed' },
  { key: 'cancelled', label: 'Cancelled' },
] as const satisfies { key: MarketplaceOrderStatus; label: string }[];

/**
 * Positions count from 0, so `deliveryStep: 2` means "On the Way". Inserting or moving a step
 * shifts the meaning of the numbers in the orders.
 */
export const DELIVERY_STEPS = ['Confirmed', 'Shipped', 'On the Way', 'Delivered'] as const;
