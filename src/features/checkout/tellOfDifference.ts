import { translate } from '@/core/i18n/translate';
import { checkoutOf, identityOf } from '@/core/store/checkoutSlice';
import { store } from '@/core/store/store';
import { alertEmitter } from '@/core/utils/emitters';
import { textOfLines } from '@/features/restaurant/cartLines';
import { isCartUsedHere } from '@/features/restaurant/localOrderApi';
import { goesTo, isForTime, timeOfSlot } from './foodBasket';
import type { FoodOrder } from './types';

/**
 * For a cart that was placed on another phone: says so if it was ordered otherwise than shown here. Who has only looked at
 * it expects nothing.
 */
export function tellOfDifference(order: FoodOrder, shownDishes: string): void {
  const { id, restaurantInfo, menuData, deletedMenuData } = order;
  const hasSameDishes = textOfLines([...menuData, ...deletedMenuData]) === shownDishes;
  if (!isCartUsedHere(id) || (hasSameDishes && isAsChosen(order))) return;
  const message = translate('payments.bought.notAsShown', { words: restaurantInfo.name });
  alertEmitter.emit('showAlert', { type: 'info', title: 'ZAVITO', message });
}

function isAsChosen(order: FoodOrder): boolean {
  const checkout = checkoutOf(identityOf(order.id), store.getState().checkout);
  if (!checkout) return true;
  const { isSelfPickup, scheduledTime, userAddress } = checkout;
  const address = userAddress?.address ?? order.userInfo.address;
  return (
    isForTime(order, timeOfSlot(scheduledTime)) &&
    goesTo(order, isSelfPickup ? 'pickup' : 'delivery', address)
  );
}
