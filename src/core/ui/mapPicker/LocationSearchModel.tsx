import { StyleSheet } from 'react-native';
import Animated, { SlideInDown } from 'react-native-reanimated';
import { useTranslate } from '@/core/i18n/useTranslate';
import type { SelectedLocation } from '@/core/store/records';
import { Container } from '../Container';
import { Overlay } from '../Overlay';
import { PlaceSearch } from './PlaceSearch';
import { usePlaceSearch } from './usePlaceSearch';

type Props = { visible: boolean; onClose?: () => void; onLocationSelect?: (place: SelectedLocation) => void };

/** The search for places above a map. Render it all the time: it then keeps its text from one opening to the next. */
export function LocationSearchModel({ visible, onClose, onLocationSelect }: Props) {
  const t = useTranslate();
  const close = () => onClose?.();
  const search = usePlaceSearch(visible, (place) => {
    onLocationSelect?.(place);
    close();
  });
  const texts = {
    placeholder: t('searchLocation.searchLocation'),
    cancel: t('searchLocation.cancel'),
    noResults: t('searchLocation.noResults'),
  };
  return (
    <Overlay visible={visible} label={texts.placeholder} onRequestClose={close}>
      <Animated.View entering={SlideInDown} style={styles.page}>
        <Container enableKeyboardAvoiding="android">
          <PlaceSearch search={search} texts={texts} onCancel={close} />
        </Container>
      </Animated.View>
    </Overlay>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
