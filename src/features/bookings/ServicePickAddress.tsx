import { useTranslate } from '@/core/i18n/useTranslate';
import { type Place, setDynamicFieldValue, setServiceDetails } from '@/core/store/serviceCheckoutSlice';
import { store } from '@/core/store/store';
import { Container } from '@/core/ui/Container';
import { Header } from '@/core/ui/Header';
import { HeaderLink } from '@/core/ui/header/HeaderLink';
import { MapPicker } from '@/core/ui/mapPicker/MapPicker';
import { getCurrentLocation } from '@/core/utils/currentLocation';
import { useParams, useServicesNavigation } from '@/core/utils/routes';
import { showToast } from '@/core/utils/showToast';

/** Chooses where a provider has to come, or the place for a field of an application. */
export function ServicePickAddress() {
  const t = useTranslate();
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
    <Container>
      <Header
        heading="Select Address"
        showBackIcon
        onBackPress={navigation.goBack}
        RightComponent={<HeaderLink label={t('express.pickAddress.next')} onPress={navigation.goBack} />}
      />
      <MapPicker
        start={getChosen()}
        findStart={getChosen() ? undefined : () => getCurrentLocation(navigation)}
        findPosition={findPosition}
        getChosen={getChosen}
        onChoose={({ address, location }) =>
          keep({ address, latitude: location.lat, longitude: location.lng })
        }
        usesOpenMap
      />
    </Container>
  );
}
