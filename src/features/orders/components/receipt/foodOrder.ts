import { capitalizeWords } from '@/core/utils/words';
import type { FoodOrder } from '@/features/checkout/types';
import type { OrderMenuLine } from '@/features/restaurant/types';
import { html } from './html';
import { item, row, section } from './parts';
import { orderDate } from './times';

export function generateFoodOrderHTML(order: FoodOrder) {
  const { id, orderType, userInfo, riderInfo, restaurantInfo, cutleryPrice, note } = order;
  const { menuData, deletedMenuData } = order;
  return html`
    ${
      orderType === 'delivery' &&
      userInfo.address &&
      section('Delivery Information', [
        row('Delivery To', userInfo.address),
        ...(riderInfo?.name ? [row('Delivered By', riderInfo.name)] : []),
      ])
    }
    ${section('Restaurant', html`<p><b>${restaurantInfo.name || 'Restaurant'}</b></p>`)}
    ${section(
      `Items (${menuData.length})`,
      menuData.length > 0 ? menuData.map(orderedLine) : html`<p class="empty">No items</p>`,
    )}
    ${deletedMenuData.length > 0 && section('Removed Items', deletedMenuData.map(removedLine), 'removed')}
    ${section('Order Information', [
      row('Order ID', html`<b>#${id}</b>`),
      row('Order Time', orderDate(order)),
      row('Order Type', capitalizeWords(orderType || 'Delivery')),
      ...(cutleryPrice > 0 ? [row('Cutlery', 'Cutlery Provided')] : []),
      ...(note ? [row('Note', html`<i>${note}</i>`)] : []),
    ])}`;
}

function orderedLine({ menuName, optionsName, quantity, commissionedPrice, price, addons }: OrderMenuLine) {
  return item({
    name: menuName,
    detail: optionsName,
    quantity,
    price: commissionedPrice || price,
    more:
      !!addons?.length &&
      html`<div class="addons"><b>Add-ons:</b>${addons.map(({ name }) => html`<div>+ ${name}</div>`)}</div>`,
  });
}

function removedLine({ menuName, optionsName, quantity, price }: OrderMenuLine) {
  return item({ name: menuName, detail: optionsName, quantity, price });
}
