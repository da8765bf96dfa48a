import { type Checkout, NOTHING_CHOSEN, setCheckoutDetails } from '@/core/store/checkoutSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/store';
import { useParams } from '@/core/utils/routes';

/** What the customer has chosen for the order of this screen, the confirmation or the payment page. */
export function useCheckout() {
  const { id: orderId } = useParams('ConfirmOrder');
  const dispatch = useAppDispatch();
  const checkout = useAppSelector((state) => state.checkout[orderId]);
  return {
    ...(checkout ?? NOTHING_CHOSEN),
    /** Not before `startCheckout`, nor once the order is placed. */
    isUnderWay: checkout !== undefined,
    choose: (details: Partial<Checkout>) => dispatch(setCheckoutDetails({ orderId, ...details })),
  };
}
