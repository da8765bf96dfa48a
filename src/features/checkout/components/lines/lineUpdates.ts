import type { Translate } from '@/core/i18n/useTranslate';
import { toMenuItem } from '@/features/restaurant/cartLines';
import { updateLocalOrder } from '@/features/restaurant/localOrderApi';
import type { OrderMenuLine } from '@/features/restaurant/types';
import type { Shortage } from './stock';

/** Identifies a cart. */
export type CartIds = { orderId: number; restaurantId: number; userId: number };

export const NOT_SAVED = 'Failed to update your cart.';

export const sendLine = (cart: CartIds, line: OrderMenuLine) =>
  updateLocalOrder({ ...cart, action: 'menu_update', orderMenuId: line.id, menuItem: toMenuItem(line) });

/** Removes lines. Resolves when all requests have ended, failed ones too. */
export const removeLines = (cart: CartIds, lines: OrderMenuLine[]) =>
  Promise.allSettled(
    lines.map(({ id }) =>
      updateLocalOrder({ ...cart, action: 'menu_remove', orderMenuId: id, menuItem: null }),
    ),
  );

/** Names every dish of which there is less than was ordered. The notes of lines that are gone say whose they were. */
export function shortageText(shortages: Shortage[]): string {
  const dishes = new Map(
    shortages.map(({ line }) => [line.menuId, `${line.remainingQuantity} ${line.menuName}`]),
  );
  const notes = shortages.filter(({ quantity }) => quantity === 0).map(({ line }) => line.instructionText);
  const whose = notes.filter(Boolean).map((note) => `“${note}”`);
  const text = `Only ${[...dishes.values()].join(', ')} left. Your order has been changed.`;
  return whose.length > 0 ? `${text} Taken out: ${whose.join(', ')}` : text;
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
