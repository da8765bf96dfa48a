/*
 * Lets the customer pick a place on a map and stores its address and coordinates as the collection
 * point.
 */
import { useTranslate } from '@/core/i18n/useTranslate';
import { setHelpStoreDetails } from '@/core/store/helpStoreSlice';
import { store } from '@/core/store/store';
import { PlacePage } from '@/core/ui/mapPicker/PlacePage';
import { findUser } from '@/core/utils/currentLocation';
import { useAppNavigation } from '@/core/utils/routes';

/** Any place as collection point. Requests use `RuvoTandlePickWarehouse`; nothing opens this screen yet. */
export function RuvoTandlePickAddress() {
  const t = useTranslate();
  const navigation = useAppNavigation();

  // Reads the store at the moment of the call, without subscribing. Gives null unless both
  // coordinates are set.
  function getChosen() {
    const { latitude, longitude } = store.getState().helpStore;
    return latitude && longitude ? { lat: latitude, lng: longitude } : null;
  }

  // The search for the user's position is passed along only when no place is stored, so an earlier
  // choice remains the starting point.
  return (
    <PlacePage
      heading={t('express.pickAddress.selectCollectionPoint')}
      start={getChosen()}
      findStart={getChosen() ? undefined : (signal) => findUser(navigation, signal)}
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
  );
}
