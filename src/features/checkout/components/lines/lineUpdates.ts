import type { Translate } from '@/core/i18n/useTranslate';
import { toMenuItem } from '@/features/restaurant/cartLines';
import { updateLocalOrder } from '@/features/restaurant/localOrderApi';
import type { OrderMenuLine } from '@/features/restaurant/types';

/** Identifies a cart. */
export type CartIds = { orderId: number; restaurantId: number; userId: number };

export const sendLine = (cart: CartIds, line: OrderMenuLine) =>
  updateLocalOrder({ ...cart, action: 'menu_update', orderMenuId: line.id, menuItem: toMenuItem(line) });

/** Removes lines. Resolves when all requests have ended, failed ones too. */
export const removeLines = (cart: CartIds, lines: OrderMenuLine[]) =>
  Promise.allSettled(
    lines.map(({ id }) =>
      updateLocalOrder({ ...cart, action: 'menu_remove', orderMenuId: id, menuItem: null }),
    ),
  );

/** Names every dish of which there is less than was ordered. */
export function shortageText(lines: OrderMenuLine[]): string {
  const dishes = new Map(lines.map((line) => [line.menuId, `${line.remainingQuantity} ${line.menuName}`]));
  return `Only ${[...dishes.values()].join(', ')} left. Your order has been changed.`;
}

export function unavailableText(lines: OrderMenuLine[], t: Translate): string {
  const itemNames = lines.map(({ menuName }) => menuName).join(', ');
  return t(
    lines.length === 1
      ? 'confirmOrder.alerts.itemsUnavailable.single'
      : 'confirmOrder.alerts.itemsUnavailable.multiple',
    { itemNames },
  );
}
