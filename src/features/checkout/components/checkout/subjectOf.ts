import { translate } from '@/core/i18n/translate';
import { type Checkout, identityOf } from '@/core/store/checkoutSlice';
import { formatDate } from '@/core/utils/times';
import { textOfLines } from '@/features/restaurant/cartLines';
import type { OrderMenuLine } from '@/features/restaurant/types';
import { isLater } from '../../foodBasket';
import type { FoodCostRequest, OrderRestaurant } from '../../types';

type Order = {
  id: number;
  reOrder: boolean;
  restaurant: Pick<OrderRestaurant, 'name'>;
  lines: OrderMenuLine[];
  request: FoodCostRequest;
  checkout: Checkout;
};

/**
 * What is ordered, for the payment. A cart can be ordered only once, an earlier order again and again. To another
 * address or for another time it is another order: the first one may have arrived although its answer got lost.
 */
export function subjectOf({ id, reOrder, restaurant, lines, request, checkout }: Order) {
  const { isSelfPickup, userAddress, scheduledDate, scheduledTime } = checkout;
  const { orderType, voucherCodeId, isRedeemedPoint, riderTip } = request;
  const to = isSelfPickup ? null : userAddress?.addressId;
  const when = isLater(scheduledTime) && [scheduledDate, scheduledTime.timeSlot];
  const place = isSelfPickup ? translate('payments.words.selfPickup') : userAddress?.address;
  const time = isLater(scheduledTime) && formatDate(scheduledTime.slotISODate, 'MMM dd, yyyy hh:mm a');
  return {
    id: reOrder ? [...identityOf(id, reOrder), to, when] : identityOf(id),
    words: `${restaurant.name} (${[place, time].filter(Boolean).join(', ')})`,
    isUnique: !reOrder,
    details: [textOfLines(lines), orderType, to, when, voucherCodeId, isRedeemedPoint, riderTip],
    address: place,
  };
}
