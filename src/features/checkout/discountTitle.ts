import type { AppliedDiscount } from './types';

/** Name of an order's discount. Empty for an unknown kind. */
export function getDiscountTitle({ type, discount, title }: AppliedDiscount): string {
  switch (type) {
    case 'discount':
      return `${discount}% OFF`;
    case 'price_off':
      return `RM ${discount} OFF`;
    case 'free_delivery':
      return 'Free Delivery';
    case 'menu_discount':
      return title || 'Menu Discount';
    default:
      return '';
  }
}
