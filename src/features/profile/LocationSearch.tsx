import { selectLocation } from '@/core/store/addressSlice';
import { useAppDispatch } from '@/core/store/store';
import { Container } from '@/core/ui/Container';
import { PlaceSearch } from '@/core/ui/mapPicker/PlaceSearch';
import { usePlaceSearch } from '@/core/ui/mapPicker/usePlaceSearch';
import { useAppNavigation, useCloseScreen } from '@/core/utils/routes';

const texts = { placeholder: 'Search location', cancel: 'Cancel', noResults: 'No results found' };

/** Finds the place of an address by name, without a map. */
export function LocationSearch() {
  const navigation = useAppNavigation();
  const closeScreen = useCloseScreen();
  const dispatch = useAppDispatch();
  const search = usePlaceSearch(true, (place) => {
    dispatch(selectLocation(place));
    closeScreen();
  });
  return (
    <Container enableKeyboardAvoiding>
      <PlaceSearch search={search} texts={texts} onCancel={navigation.goBack} />
    </Container>
  );
}
