import { useTranslate } from '@/core/i18n/useTranslate';
import { setHelpStoreDetails } from '@/core/store/helpStoreSlice';
import { store } from '@/core/store/store';
import { Container } from '@/core/ui/Container';
import { Header } from '@/core/ui/Header';
import { HeaderLink } from '@/core/ui/header/HeaderLink';
import { MapPicker } from '@/core/ui/mapPicker/MapPicker';
import { getCurrentLocation } from '@/core/utils/currentLocation';
import { useAppNavigation } from '@/core/utils/routes';
import { showToast } from '@/core/utils/showToast';

/** Any place as collection point. Requests use `RuvoTandlePickWarehouse`; nothing opens this screen yet. */
export function RuvoTandlePickAddress() {
  const t = useTranslate();
  const navigation = useAppNavigation();

  function getChosen() {
    const { latitude, longitude } = store.getState().helpStore;
    return latitude && longitude ? { lat: latitude, lng: longitude } : null;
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
        heading={t('express.pickAddress.selectCollectionPoint')}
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
          store.dispatch(
            setHelpStoreDetails({
              selectedCollectionPoint: address,
              latitude: location.lat,
              longitude: location.lng,
            }),
          )
        }
        usesOpenMap
      />
    </Container>
  );
}
