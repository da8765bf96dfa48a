import { useAppNavigation, useWhenInFront } from '@/core/utils/routes';
import { useCheckout } from './useCheckout';

/**
 * For the confirmation, when something about the order no longer fits: closes the payment page above as soon as the
 * customer looks at it, and then calls `explain`. Returns false while the confirmation itself is in front.
 */
export function useTakeBack() {
  const navigation = useAppNavigation();
  const whenInFront = useWhenInFront();
  const { choose } = useCheckout();
  return (explain: () => void): boolean => {
    if (navigation.isFocused()) return false;
    choose({ confirmedDishes: null });
    whenInFront(explain);
    return true;
  };
}
