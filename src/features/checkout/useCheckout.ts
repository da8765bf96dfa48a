import {
  type Checkout,
  checkoutOf,
  identityOf,
  NOTHING_CHOSEN,
  setCheckoutDetails,
} from '@/core/store/checkoutSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/store';
import { useParams } from '@/core/utils/routes';

/** What the customer has chosen for the order of this screen, the confirmation or the payment page. */
export function useCheckout() {
  const { id, reOrder } = useParams('ConfirmOrder');
  const identity = identityOf(id, reOrder);
  const dispatch = useAppDispatch();
  const checkout = useAppSelector((state) => checkoutOf(identity, state.checkout));
  return {
    ...(checkout ?? NOTHING_CHOSEN),
    /** For screens that choose something for this order. */
    identity,
    /** Not before `startCheckout`, nor once the order is placed. */
    isUnderWay: checkout !== undefined,
    choose: (details: Partial<Checkout>) => dispatch(setCheckoutDetails({ order: identity, ...details })),
  };
}
