import { clearCheckout, setRestaurantId } from '@/core/store/checkoutSlice';
import { useAppDispatch } from '@/core/store/store';
import { useAppNavigation } from '@/core/utils/routes';

/** Starts a new order with the same dishes. Clears what was chosen at an earlier checkout. */
export function useOrderAgain() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  return (id: number, restaurantId: number) => {
    dispatch(clearCheckout());
    dispatch(setRestaurantId(restaurantId));
    navigation.navigate('ConfirmOrder', { id, reOrder: true });
  };
}
