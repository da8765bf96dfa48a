import type { Translate } from '@/core/i18n/useTranslate';
import type { RestaurantProfile } from '../../types';

type OpenState = Pick<RestaurantProfile, 'isOpen' | 'closureType' | 'formattedOpeningTime'>;

/** The backend sends this when the opening time is unknown. */
const NO_TIME = 'Temporarily closed';

/** Shown over the restaurant's picture while it is closed. */
export function closureText({ isOpen, closureType, formattedOpeningTime }: OpenState, t: Translate) {
  if (isOpen !== 0) return undefined;
  const lead = t(closureType === 'busy_now' ? 'restaurant.restaurantBusy' : 'restaurant.currentlyClosed');
  return `${lead} ${formattedOpeningTime === NO_TIME ? 'Temporarily Closed' : (formattedOpeningTime ?? '')}`;
}

/** Shown when a customer opens a restaurant that is closed but takes orders for later. */
export function closureAlert({ isOpen, closureType, formattedOpeningTime }: OpenState, t: Translate) {
  if (isOpen !== 0 || closureType === 'close_until_reopen') return undefined;
  const isBusy = closureType === 'busy_now';
  const title = t(isBusy ? 'restaurant.busyTitle' : 'restaurant.closedTitle');
  if (formattedOpeningTime === NO_TIME) {
    const message = isBusy
      ? 'Restaurant is busy right now and temporarily closed.'
      : 'This restaurant is temporarily closed. You can schedule an order for later.';
    return { title, message };
  }
  const key = isBusy ? 'restaurant.busyMessageAlert' : 'restaurant.closedMessageAlert';
  return { title, message: t(key, { openingTime: formattedOpeningTime ?? '' }) };
}
