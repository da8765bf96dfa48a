import { tints } from '@/core/config/theme';
import type { Voucher } from '@/core/store/records';
import type { IconName } from '@/core/ui/Icon';

type Meta = { icon: IconName; iconColor: string; iconBg: string; title: string; subtitle: string };
type Terms = Pick<Voucher, 'type' | 'discount' | 'minCartValue' | 'maxCapped' | 'title'>;

/** Icon, colours and texts of a voucher. */
export function getTypeMeta({ type, discount, minCartValue, maxCapped, title }: Terms): Meta {
  const look = lookOf(type, discount);
  const terms = [look.subtitle, minCartValue && `Min RM ${minCartValue}`, maxCapped && `Cap RM ${maxCapped}`];
  return { ...look, title: title || look.title, subtitle: terms.filter(Boolean).join(' • ') };
}

function lookOf(type: string, discount: number): Meta {
  switch (type) {
    case 'free_delivery':
      return {
        icon: 'sale',
        ...iconIn('freeDelivery'),
        title: 'Free Delivery',
        subtitle: 'Enjoy free delivery on your order',
      };
    case 'price_off':
      return {
        icon: 'sale',
        ...iconIn('priceOff'),
        title: `Save RM ${discount}`,
        subtitle: 'Instant price off on your bill',
      };
    case 'discount':
      return {
        icon: 'tag-outline',
        ...iconIn('discount'),
        title: `${discount}% OFF`,
        subtitle: 'Limited time percentage discount',
      };
    case 'menu_discount':
      return {
        icon: 'food-turkey',
        ...iconIn('menuDiscount'),
        title: 'Menu Discount',
        subtitle: 'Special discount on selected menu items',
      };
    default:
      return {
        icon: 'sale',
        ...iconIn('voucher'),
        title: 'Special Voucher',
        subtitle: 'Apply at checkout and save more',
      };
  }
}

function iconIn(kind: Exclude<keyof typeof tints, 'offers'>) {
  const { color, background } = tints[kind];
  return { iconColor: color, iconBg: background };
}
