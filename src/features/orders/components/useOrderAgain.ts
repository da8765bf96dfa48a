import { identityOf, startCheckout } from '@/core/store/checkoutSlice';
import { useAppDispatch } from '@/core/store/store';
import { useAppNavigation } from '@/core/utils/routes';

/** Starts a new order with the same dishes. */
export function useOrderAgain() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  return (id: number) => {
    dispatch(startCheckout(identityOf(id, true)));
    navigation.navigate('ConfirmOrder', { id, reOrder: true });
  };
}
