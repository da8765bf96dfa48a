import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { draftIn, setServiceDetails } from '@/core/store/serviceCheckoutSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/store';
import type { BookingsRoutes } from '../../routes';

const NO_PLACE = { address: '', latitude: null, longitude: null };

/** Writes into the booking's draft what is known before the customer fills in the form. */
export function useFillDraft(params: BookingsRoutes['PreCheckout']): void {
  const { draft, serviceId = null, providerId = null, title = '' } = params;
  const { pricePlanId = null, orderPrice = null } = params;
  const dispatch = useAppDispatch();
  const { lat, lng, tempLocation, followsPosition, locationVersion } = useAppSelector(({ auth }) => auth);
  const filledVersion = useAppSelector(
    ({ serviceCheckout }) => draftIn(serviceCheckout, draft).filledVersion,
  );

  useEffect(() => {
    dispatch(setServiceDetails({ draft, serviceId, providerId, title, pricePlanId, orderPrice }));
  }, [dispatch, draft, serviceId, providerId, title, pricePlanId, orderPrice]);

  // Not while the next page is in front: the customer has read there where the provider will come.
  useFocusEffect(
    useCallback(() => {
      if (filledVersion === null || filledVersion === locationVersion) return;
      const place = lat && lng ? { address: tempLocation.trim(), latitude: lat, longitude: lng } : NO_PLACE;
      const version = followsPosition ? 0 : locationVersion;
      dispatch(setServiceDetails({ draft, ...place, filledVersion: version }));
    }, [dispatch, draft, filledVersion, lat, lng, tempLocation, followsPosition, locationVersion]),
  );
}
