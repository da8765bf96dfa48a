import { useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, TextInput, View } from 'react-native';
import { colors, fontSizes, fonts, SCREEN_HEIGHT } from '@/core/config/theme';
import { CustomText } from './CustomText';
import { Dialog } from './Dialog';
import { disc } from './disc';
import { Press } from './Press';
import { useIsReadable } from './useIsReadable';

type Category = { id: number | string; name: string };

type ListProps<Entry extends Category> = {
  categories: readonly Entry[];
  /** Name of the selected entry. */
  selectedCategory?: string;
  /** Lines that a name may take. */
  numberOfLines?: number;
  onCategorySelected: (category: Entry) => void;
};

type Props<Entry extends Category> = ListProps<Entry> & {
  visible: boolean;
  onClose: () => void;
  title?: string;
  loading?: boolean;
};

export function CategorySelectionDialog<Entry extends Category>({
  visible,
  onClose,
  title = 'Select an option',
  loading = false,
  onCategorySelected,
  ...list
}: Props<Entry>) {
  function select(category: Entry) {
    onCategorySelected(category);
    onClose();
  }

  return (
    <Dialog visible={visible} title={title} onDismiss={onClose}>
      {loading ? (
        <ActivityIndicator size="large" color={colors.primary} style={styles.loading} />
      ) : (
        <CategoryList {...list} onCategorySelected={select} />
      )}
    </Dialog>
  );
}

/** Mounted only while the dialog is open, so each opening starts without a search. */
function CategoryList<Entry extends Category>({
  categories,
  selectedCategory,
  numberOfLines = 1,
  onCategorySelected,
}: ListProps<Entry>) {
  const [query, setQuery] = useState('');
  const isReadable = useIsReadable();
  const searchable = categories.length > 8;

  return (
    <>
      {searchable && (
        <TextInput
          aria-label="Search"
          placeholder="Search..."
          placeholderTextColor={colors.placeholder}
          value={query}
          onChangeText={setQuery}
          autoCapitalize="none"
          autoCorrect={false}
          allowFontScaling={false}
          style={styles.search}
        />
      )}
      <ScrollView
        role="radiogroup"
        keyboardShouldPersistTaps="handled"
        // Keeps the dialog's size while a search shortens the list.
        style={[styles.list, searchable && styles.searchedList]}
      >
        {withName(categories, query).map((category) => {
          const selected = category.name === selectedCategory;
          return (
            <Press
              key={category.id}
              role="radio"
              aria-checked={selected}
              disabled={!isReadable}
              onPress={() => onCategorySelected(category)}
              style={styles.row}
            >
              <CustomText numberOfLines={numberOfLines} style={styles.name}>
                {category.name}
              </CustomText>
              <View style={[styles.ring, selected && styles.selectedRing]}>
                {selected && <View style={styles.dot} />}
              </View>
            </Press>
          );
        })}
      </ScrollView>
    </>
  );
}

function withName<Entry extends Category>(categories: readonly Entry[], query: string): Entry[] {
  const wanted = query.trim().toLowerCase();
  return categories.filter(({ name }) => name.toLowerCase().includes(wanted));
}

const ROW_HEIGHT = 48;
/** Cuts a row in half, which tells that the list can be scrolled. */
const LIST_HEIGHT = (Math.round((SCREEN_HEIGHT * 0.45) / ROW_HEIGHT) - 0.5) * ROW_HEIGHT;

const styles = StyleSheet.create({
  loading: { paddingVertical: 32 },
  search: {
    paddingVertical: 8,
    color: colors.textMain,
    fontFamily: fonts.regular,
    fontSize: fontSizes.base,
    borderBottomWidth: 2,
    borderColor: colors.primary,
  },
  list: { flexGrow: 0, maxHeight: LIST_HEIGHT },
  searchedList: { height: LIST_HEIGHT },
  row: { minHeight: ROW_HEIGHT, paddingVertical: 8, flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1, color: colors.textMain, fontSize: fontSizes.base },
  ring: { ...disc(20), borderWidth: 2, borderColor: colors.border },
  selectedRing: { borderColor: colors.primary },
  dot: { width: 10, height: 10, backgroundColor: colors.primary, borderRadius: 5 },
});
