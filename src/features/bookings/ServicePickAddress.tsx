import { type Place, setDynamicFieldValue, setServiceDetails } from '@/core/store/serviceCheckoutSlice';
import { store } from '@/core/store/store';
import { PlacePage } from '@/core/ui/mapPicker/PlacePage';
import { getCurrentLocation } from '@/core/utils/currentLocation';
import { useParams, useServicesNavigation } from '@/core/utils/routes';
import { showToast } from '@/core/utils/showToast';

/** Chooses where a provider has to come, or the place for a field of an application. */
export function ServicePickAddress() {
  const navigation = useServicesNavigation();
  const { fieldName } = useParams('ServicePickAddress');

  function getChosen() {
    const { serviceCheckout } = store.getState();
    const place = fieldName ? (serviceCheckout.dynamicFields[fieldName] as Place | null) : serviceCheckout;
    return place?.latitude && place.longitude ? { lat: place.latitude, lng: place.longitude } : null;
  }

  function keep(place: Place) {
    store.dispatch(fieldName ? setDynamicFieldValue({ fieldName, value: place }) : setServiceDetails(place));
  }

  async function findPosition(signal: AbortSignal) {
    try {
      return await getCurrentLocation(navigation);
    } catch (error) {
      if (!signal.aborted) showToast('error', 'Error', 'Could not fetch current location.');
      throw error;
    }
  }

  return (
    <PlacePage
      heading="Select Address"
      start={getChosen()}
      findStart={getChosen() ? undefined : () => getCurrentLocation(navigation)}
      findPosition={findPosition}
      getChosen={getChosen}
      onChoose={({ address, location }) => keep({ address, latitude: location.lat, longitude: location.lng })}
      usesOpenMap
    />
  );
}
