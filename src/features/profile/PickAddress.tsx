import { useTranslate } from '@/core/i18n/useTranslate';
import { selectLocation } from '@/core/store/addressSlice';
import { store, useAppDispatch, useAppSelector } from '@/core/store/store';
import { Container } from '@/core/ui/Container';
import { Header } from '@/core/ui/Header';
import { HeaderLink } from '@/core/ui/header/HeaderLink';
import { MapPicker } from '@/core/ui/mapPicker/MapPicker';
import { useMapChoice } from '@/core/ui/mapPicker/useMapChoice';
import { useMapStart } from '@/core/ui/mapPicker/useMapStart';
import { getLocationWithWatch } from '@/core/utils/currentLocation';
import { useAppNavigation } from '@/core/utils/routes';
import { useOneRun } from '@/core/utils/useOneRun';

/** First step of a new address: choosing its place on the map. */
export function PickAddress() {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const isAdding = useAppSelector(({ address }) => address.status === 'add');
  const { lastLat, lastLng, lastAddress } = useAppSelector(({ lastLocation }) => lastLocation);
  const lastPlace = lastLat && lastLng ? { lat: lastLat, lng: lastLng } : null;

  async function findStart(signal: AbortSignal) {
    try {
      return await getLocationWithWatch(undefined, signal);
    } catch (error) {
      if (!lastPlace) throw error;
      return { latitude: lastPlace.lat, longitude: lastPlace.lng, address: lastAddress ?? '' };
    }
  }

  const { run } = useOneRun();
  const choice = useMapChoice({
    start: useMapStart(),
    findStart,
    getChosen: () => store.getState().address.selectedLocation?.location,
    onChoose: (place) => dispatch(selectLocation(place)),
  });

  async function goOn() {
    await choice.untilResting();
    if (navigation.isFocused()) navigation.navigate('AddressDetails');
  }

  return (
    <Container>
      <Header
        heading={t('pickAddress.deliveryAddress')}
        showBackIcon
        onBackPress={navigation.goBack}
        RightComponent={
          isAdding && (
            <HeaderLink
              label={t('pickAddress.next')}
              disabled={!choice.chosen || choice.isLocating}
              onPress={() => run(goOn)}
            />
          )
        }
      />
      <MapPicker choice={choice} />
    </Container>
  );
}
