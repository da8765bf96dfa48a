import { Refusal } from '@/core/api/Refusal';
import type { Translate } from '@/core/i18n/useTranslate';
import { toMenuItem } from '@/features/restaurant/cartLines';
import { fetchCartItems, updateLocalOrder } from '@/features/restaurant/localOrderApi';
import type { OrderMenuLine } from '@/features/restaurant/types';
import { withQuantity } from '../../foodBasket';
import type { Shortage } from './stock';

/** Identifies a cart. */
export type CartIds = { orderId: number; restaurantId: number; userId: number };

export const NOT_SAVED = 'Failed to update your cart.';

/**
 * Saves a line's new quantity, and nothing else: another phone may have changed the rest of it, such as the note, or
 * removed it. Returns the line as it is now.
 */
export async function sendQuantity(cart: CartIds, line: OrderMenuLine): Promise<OrderMenuLine> {
  const stored = (await fetchCartItems(cart.orderId))?.find(({ id }) => id === line.id);
  // Its removal has arrived before, although the answer got lost, or another phone was quicker.
  if (!stored && line.quantity === 0) return line;
  if (!stored) throw new Refusal({ status: '', data: null, message: 'This dish is no longer in your cart.' });
  const changed = withQuantity(stored, line.quantity);
  await updateLocalOrder({
    ...cart,
    action: 'menu_update',
    orderMenuId: line.id,
    menuItem: toMenuItem(changed),
  });
  return changed;
}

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
