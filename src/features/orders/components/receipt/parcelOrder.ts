import { ringgit } from '@/core/utils/money';
import { capitalizeWords } from '@/core/utils/words';
import type { ParcelOrder } from '../../types';
import { html } from './html';
import { item, row, section } from './parts';

export function generateParcelOrderHTML(parcel: ParcelOrder) {
  const { trackingNumber, recipientAddress, riderName, deliveryInstructions, riderTip } = parcel;
  return html`
    ${section('Delivery Information', [
      ...(recipientAddress ? [row('Delivery To', recipientAddress)] : []),
      ...(riderName ? [row('Delivered By', riderName)] : []),
      ...(deliveryInstructions ? [row('Instructions', html`<i>${deliveryInstructions}</i>`)] : []),
    ])}
    ${section(
      'Package Details',
      item({
        name: 'Package Delivery Service',
        detail: parcel.expressDeliveryPrice > 0 && html`<span class="badge">⚡ Express Delivery</span>`,
        quantity: 1,
        price: parcel.basePrice,
        more:
          parcel.extraDistancePrice > 0 &&
          html`<div class="extra">${row('Extra Distance Charges', ringgit(parcel.extraDistancePrice))}</div>`,
      }),
    )}
    ${section('Order Information', [
      row('Tracking Number', html`<b>#${trackingNumber}</b>`),
      row('Order Status', html`<b class="done">${capitalizeWords(parcel.orderStatus) || 'Completed'}</b>`),
      ...(riderTip > 0 ? [row('Rider Tip', ringgit(riderTip), 'tip')] : []),
    ])}`;
}
