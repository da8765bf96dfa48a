import { useRef } from 'react';
import { ActivityIndicator, StyleSheet, type TextInput } from 'react-native';
import { colors, fontSizes } from '@/core/config/theme';
import { CustomText } from '../CustomText';
import { commonStyles } from '../commonStyles';
import { Loading } from '../Loading';
import { ScreenScroll } from '../ScreenScroll';
import { SearchBar } from '../SearchBar';
import { useFocusSoon } from '../useFocusSoon';
import { PlaceRow } from './PlaceRow';
import type { usePlaceSearch } from './usePlaceSearch';

type Props = {
  search: ReturnType<typeof usePlaceSearch>;
  texts: { placeholder: string; cancel: string; noResults: string };
  onCancel: () => void;
};

/** A search for places that fills the screen. */
export function PlaceSearch({ search, texts, onCancel }: Props) {
  const field = useRef<TextInput>(null);
  useFocusSoon(true, () => field.current);
  return (
    <>
      <SearchBar
        ref={field}
        autoCapitalize="words"
        placeholder={texts.placeholder}
        value={search.text}
        onChangeText={search.changeText}
        onSubmitEditing={search.submit}
        cancel={{ label: texts.cancel, onPress: onCancel }}
      />
      {search.isSearching ? (
        <Loading style={commonStyles.loadingContainer}>
          <ActivityIndicator size="large" color={colors.primary} />
        </Loading>
      ) : (
        <ScreenScroll keyboardDismissMode="on-drag" contentContainerStyle={styles.list}>
          {search.places.map((place) => (
            <PlaceRow
              key={place.place_id}
              name={place.structured_formatting.main_text}
              address={place.structured_formatting.secondary_text}
              onPress={() => search.handlePlaceSelect(place)}
            />
          ))}
          {search.hasFoundNothing && <CustomText style={styles.nothing}>{texts.noResults}</CustomText>}
        </ScreenScroll>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  list: { paddingTop: 24, paddingBottom: 24 },
  nothing: { padding: 24, color: colors.textMuted, fontSize: fontSizes.base, textAlign: 'center' },
});
