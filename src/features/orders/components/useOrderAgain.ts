import { clearCheckout, setRestaurantId } from '@/core/store/checkoutSlice';
import { useAppDispatch } from '@/core/store/store';
import { useAppNavigation } from '@/core/utils/routes';

/** Opens a new order of the same dishes. Nothing chosen at an earlier checkout remains. */
export function useOrderAgain() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  return (id: number, restaurantId: number) => {
    dispatch(clearCheckout());
    dispatch(setRestaurantId(restaurantId));
    navigation.navigate('ConfirmOrder', { id, reOrder: true });
  };
}
