import { useTranslate } from '@/core/i18n/useTranslate';
import { useComeBack } from '@/core/utils/routes';
import { showToast } from '@/core/utils/showToast';
import type { OrderMenuLine } from '@/features/restaurant/types';
import { removeLines, sendLine, shortageText, unavailableText } from '../lines/lineUpdates';
import { canBeOrdered, findShortages } from '../lines/stock';
import { useDeleteCart } from '../lines/useDeleteCart';
import { useLineChanges } from '../lines/useLineChanges';
import { useUnavailableLines } from '../lines/useUnavailableLines';

type Options = {
  cart: { orderId: number; restaurantId: number; userId: number };
  reOrder: boolean;
  /** The order then belongs to the kitchen. */
  isPlaced: boolean;
};

const NO_LINES: OrderMenuLine[] = [];

/** The dishes that are about to be ordered. What has run out goes, and the customer is told. */
export function useOrderLines(stored = NO_LINES, { cart, reOrder, isPlaced }: Options) {
  const t = useTranslate();
  const comeBack = useComeBack();
  const { deleteCart, isDeleting } = useDeleteCart(cart);
  const { lines, change, release, isPausing } = useLineChanges(stored.filter(canBeOrdered), {
    send: async (line) => !reOrder && !isPlaced && sendLine(cart, line),
  });

  useUnavailableLines(stored, (gone) => {
    const shortages = findShortages(lines);
    for (const { line, quantity } of shortages) change(line, quantity);
    if (gone.length && !reOrder) removeLines(cart, gone);
    if (gone.length || shortages.length) {
      const texts = [
        gone.length > 0 && unavailableText(gone, t),
        shortages.length > 0 && shortageText(shortages.map(({ line }) => line)),
      ];
      showToast('error', 'Zavito', texts.filter(Boolean).join(' '), 5000);
      comeBack();
    }
    if (!reOrder && !stored.some(canBeOrdered)) deleteCart({ isExplained: gone.length > 0 });
  });

  function changeQuantity(line: OrderMenuLine, quantity: number) {
    if (quantity > 0 || lines.length > 1) change(line, quantity);
    else if (reOrder) showToast('error', 'Error', 'At least one item is required for reorder.');
    else deleteCart();
  }

  return { lines, changeQuantity, release, isPausing, isDeleting };
}
