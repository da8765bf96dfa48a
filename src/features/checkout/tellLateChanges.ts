import { translate } from '@/core/i18n/translate';
import { alertEmitter } from '@/core/utils/emitters';
import { joinSentences } from '@/core/utils/words';
import { textOfLines } from '@/features/restaurant/cartLines';
import { isChangedHere } from '@/features/restaurant/localOrderApi';
import type { FoodOrder } from './types';

/**
 * For a cart that was placed on another phone: says so if the order lacks what was changed here, such as a dish that was
 * added during the payment.
 */
export function tellLateChanges(order: FoodOrder, shown: string): void {
  const { id, restaurantInfo, menuData, deletedMenuData } = order;
  if (!isChangedHere(id) || textOfLines([...menuData, ...deletedMenuData]) === shown) return;
  const placed = translate('payments.bought.order', { words: restaurantInfo.name });
  const message = joinSentences(placed, translate('payments.bought.changedSince'));
  alertEmitter.emit('showAlert', { type: 'info', title: 'ZAVITO', message });
}
