import { useEffect } from 'react';
import { draftIn, setServiceDetails } from '@/core/store/serviceCheckoutSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/store';
import type { BookingsRoutes } from '../../routes';

/** Writes into the booking's draft what is known before the customer fills in the form. */
export function useFillDraft(params: BookingsRoutes['PreCheckout']): void {
  const { draft, serviceId = null, providerId = null, title = '' } = params;
  const { pricePlanId = null, orderPrice = null } = params;
  const dispatch = useAppDispatch();
  const { lat, lng, tempLocation } = useAppSelector(({ auth }) => auth);
  const hasPoint = useAppSelector(({ serviceCheckout }) => draftIn(serviceCheckout, draft).latitude !== null);

  useEffect(() => {
    dispatch(setServiceDetails({ draft, serviceId, providerId, title, pricePlanId, orderPrice }));
  }, [dispatch, draft, serviceId, providerId, title, pricePlanId, orderPrice]);

  // The app may learn its location later.
  useEffect(() => {
    if (hasPoint || !lat || !lng) return;
    dispatch(setServiceDetails({ draft, address: tempLocation.trim(), latitude: lat, longitude: lng }));
  }, [dispatch, draft, hasPoint, lat, lng, tempLocation]);
}
