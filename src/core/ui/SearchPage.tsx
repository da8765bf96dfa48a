import { useFocusEffect } from '@react-navigation/native';
import { type ReactNode, useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppNavigation } from '@/core/utils/routes';
import type { useSearchText } from '@/core/utils/useSearchText';
import { Container } from './Container';
import { SearchBar } from './SearchBar';

type Props = {
  search: ReturnType<typeof useSearchText>;
  placeholder: string;
  cancelLabel: string;
  children: ReactNode;
};

/** A search that fills the screen. Whoever comes back to it starts anew. */
export function SearchPage({ search, placeholder, cancelLabel, children }: Props) {
  const navigation = useAppNavigation();
  const { text, searchNow, changeText } = search;
  useFocusEffect(useCallback(() => searchNow(''), [searchNow]));

  function cancel() {
    searchNow('');
    navigation.goBack();
  }

  return (
    <Container>
      <SearchBar
        autoFocus
        placeholder={placeholder}
        value={text}
        onChangeText={changeText}
        cancel={{ label: cancelLabel, onPress: cancel }}
      />
      <View style={styles.body}>{children}</View>
    </Container>
  );
}

const styles = StyleSheet.create({
  // Clips the picture for empty results, which is larger than this area and would catch taps on the search
  // bar.
  body: { flex: 1, marginTop: 12, overflow: 'hidden' },
});
