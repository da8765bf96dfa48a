import type { Translate } from '@/core/i18n/useTranslate';
import type { Checkout } from '@/core/store/checkoutSlice';
import type { User, UserSettings } from '@/core/store/records';
import { formatCurrency, ringgit, roundToSen } from '@/core/utils/money';
import { beforeDiscounts, type Discounted } from '../../foodBasket';
import type { RestaurantOpenStatus } from '../../placingApi';
import type { OrderRestaurant } from '../../types';

type Choices = Pick<Checkout, 'isSelfPickup' | 'userAddress' | 'scheduledTime' | 'voucher'> & {
  /** Code of the payment method, if the chosen one is still offered. */
  method: string | undefined;
};

type Limits = {
  restaurant: Pick<OrderRestaurant, 'closureType' | 'isOpen'>;
  /** The price as confirmed in the first step, without tip and extra distance. */
  confirmed: Discounted;
  user: Pick<User, 'isPhoneVerified'> | null;
  settings: Pick<UserSettings, 'minimumPriceForOnlineOrder'> | null;
};

type Obstacle = { text: string; visibleFor: number } | 'unverifiedPhone';

/** The first reason why an order cannot be placed yet. */
export function findObstacle(choices: Choices, limits: Limits, t: Translate): Obstacle | null {
  const { isSelfPickup, userAddress, method, scheduledTime, voucher } = choices;
  const { restaurant, confirmed, user, settings } = limits;
  if (!isSelfPickup && !userAddress) return told(t('confirmOrder.validation.noAddress'));
  if (!method || !settings) return told('Please select a payment method');
  if (restaurant.closureType === 'close_until_reopen') {
    return told('Restaurant is temporarily closed and not accepting orders.', 3000);
  }
  if (restaurant.isOpen === 0 && !scheduledTime) {
    return told('Restaurant is currently closed. Please go back and select a schedule time.', 3000);
  }
  if (!user?.isPhoneVerified) return 'unverifiedPhone';

  const cashLimit = settings.minimumPriceForOnlineOrder;
  if (method === 'COD' && isSelfPickup) return told(t('confirmOrder.validation.selfPickupCod'));
  if (method === 'COD' && confirmed.totalPayable > cashLimit) {
    return told(`Cash on delivery not available for orders above ${formatCurrency(cashLimit)}`, 4000);
  }
  const missing = missingForVoucher(voucher, confirmed);
  if (missing > 0) {
    const minimum = ringgit(voucher?.minCartValue);
    return told(
      `This voucher requires a minimum order of ${minimum}. Add ${ringgit(missing)} more to use it.`,
      3000,
    );
  }
  return null;
}

/** What the order lacks to the voucher's minimum; not above 0 when it is reached. */
export const missingForVoucher = (voucher: Choices['voucher'], confirmed: Discounted) =>
  roundToSen((voucher?.minCartValue ?? 0) - beforeDiscounts(confirmed));

const told = (text: string, visibleFor = 2000) => ({ text, visibleFor });

/** Why a restaurant takes no orders right now. */
export function closedText(
  { isOpen, canSelfPickup, openingTime, closingTime }: RestaurantOpenStatus,
  isSelfPickup: boolean,
  t: Translate,
): string | null {
  if (isSelfPickup) {
    return canSelfPickup ? null : t('confirmOrder.restaurantStatus.noPickup', { closingTime });
  }
  if (isOpen) return null;
  return canSelfPickup
    ? t('confirmOrder.restaurantStatus.closedForDelivery', { openingTime })
    : t('confirmOrder.restaurantStatus.closed', { openingTime });
}
