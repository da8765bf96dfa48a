/*
 * Computes what a cart costs. Lines are grouped by seller, each group gets its own subtotal and
 * delivery fee, and totalsOf adds the groups up and takes off the voucher.
 */
import { roundToSen } from '@/core/utils/money';
import type { MarketplaceCartLine, MarketplaceCheckoutItem, MarketplaceCheckoutParams } from './types';

/** From here on, a seller delivers for free. */
export const FREE_DELIVERY_FROM = 50;
export const VOUCHER_VALUE = 10;

export type MarketplaceSellerGroup = {
  seller: string;
  sellerVerified: boolean;
  items: MarketplaceCartLine[];
  subtotal: number;
  delivery: number;
};

/**
 * The threshold itself is already free: 49.99 costs 5 and 50 costs 0.
 */
export const getDelivery = (subtotal: number) => (subtotal >= FREE_DELIVERY_FROM ? 0 : 5);

/**
 * Rounding the sum stops floating-point drift, as in 0.1 + 0.2, from reaching the comparison with
 * the free-delivery threshold.
 */
const sum = (amounts: number[]) => roundToSen(amounts.reduce((total, amount) => total + amount, 0));

/** In the order in which each seller first comes. */
export function bySeller<Item extends { seller: string }>(items: Item[]): Item[][] {
  // A Set keeps the order of insertion, which gives the sellers their order.
  const sellers = new Set(items.map(({ seller }) => seller));
  return [...sellers].map((name) => items.filter(({ seller }) => seller === name));
}

export function groupCart(lines: MarketplaceCartLine[]): MarketplaceSellerGroup[] {
  return bySeller(lines).map((items) => {
    // There is always a first line, since each seller's name was taken from one.
    const [{ seller, sellerVerified }] = items;
    const subtotal = sum(items.map(({ price, qty }) => price * qty));
    return { seller, sellerVerified, items, subtotal, delivery: getDelivery(subtotal) };
  });
}

export const countItems = (items: Pick<MarketplaceCheckoutItem, 'qty'>[]) =>
  items.reduce((count, { qty }) => count + qty, 0);

export function totalsOf(groups: MarketplaceSellerGroup[], hasVoucher: boolean) {
  const subtotal = sum(groups.map((group) => group.subtotal));
  const delivery = sum(groups.map((group) => group.delivery));
  const discount = hasVoucher ? VOUCHER_VALUE : 0;
  return { subtotal, delivery, discount, total: roundToSen(subtotal + delivery - discount) };
}

/** What the checkout shows, also when it was opened without a part of it. */
export function withDefaults(params: Partial<MarketplaceCheckoutParams>): MarketplaceCheckoutParams {
  const { items = [], subtotal = 0, delivery = 0, discount = 0, total } = params;
  const computed = Math.max(0, roundToSen(subtotal + delivery - discount));
  // A total of 0 is replaced too, because || treats it as missing.
  return { items, subtotal, delivery, discount, total: total || computed };
}
