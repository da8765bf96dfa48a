import { useState } from 'react';
import {
  draftIn,
  type Place,
  setDynamicFieldValue,
  setServiceDetails,
} from '@/core/store/serviceCheckoutSlice';
import { store } from '@/core/store/store';
import { PlacePage } from '@/core/ui/mapPicker/PlacePage';
import { findUser } from '@/core/utils/currentLocation';
import { useParams, useServicesNavigation } from '@/core/utils/routes';

/** Chooses where a provider has to come, or the place for a field of an application. */
export function ServicePickAddress() {
  const navigation = useServicesNavigation();
  const { draft, fieldName } = useParams('ServicePickAddress');
  const [known] = useState(getPlace);

  function getPlace(): Place | null {
    const details = draftIn(store.getState().serviceCheckout, draft);
    const place = fieldName ? (details.dynamicFields[fieldName] as Place | null) : details;
    if (!place?.latitude || !place.longitude) return null;
    return { address: place.address, latitude: place.latitude, longitude: place.longitude };
  }

  function keep(place: Place) {
    store.dispatch(
      fieldName
        ? setDynamicFieldValue({ draft, fieldName, value: place })
        : setServiceDetails({ draft, ...place, filledVersion: null }),
    );
  }

  return (
    <PlacePage
      heading="Select Address"
      start={pointOf(known)}
      findStart={async (signal) => known ?? findUser(navigation, signal)}
      getChosen={() => pointOf(getPlace())}
      onChoose={({ address, location }) => keep({ address, latitude: location.lat, longitude: location.lng })}
      usesOpenMap
    />
  );
}

const pointOf = (place: Place | null) => place && { lat: place.latitude, lng: place.longitude };
