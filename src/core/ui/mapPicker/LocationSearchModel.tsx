import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { useTranslate } from '@/core/i18n/useTranslate';
import type { SelectedLocation } from '@/core/store/records';
import { Container } from '../Container';
import { Overlay } from '../Overlay';
import { slideIn } from '../slideIn';
import { PlaceSearch } from './PlaceSearch';
import { usePlaceSearch } from './usePlaceSearch';

type Props = { visible: boolean; onClose?: () => void; onLocationSelect?: (place: SelectedLocation) => void };

/** The search above a map. Keep it mounted, so that it remembers its text. */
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
      <Animated.View style={[styles.page, slideIn]}>
        <Container enableKeyboardAvoiding>
          <PlaceSearch search={search} texts={texts} onCancel={close} />
        </Container>
      </Animated.View>
    </Overlay>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
