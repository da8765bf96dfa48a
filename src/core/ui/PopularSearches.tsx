import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from './CustomText';
import { Press } from './Press';
import { ScreenScroll } from './ScreenScroll';
import { SectionTitle } from './SectionTitle';
import { Skeleton } from './Skeleton';

const PLACEHOLDER_WIDTHS = [64, 88, 76, 84, 60, 72, 92, 80];

type Props = {
  /** Placeholders are shown until they are known. */
  texts: string[] | undefined;
  onSearch: (text: string) => void;
  /** Below the texts. */
  children: ReactNode;
};

/** Shown on a search page while its field is empty. */
export function PopularSearches({ texts, onSearch, children }: Props) {
  return (
    <ScreenScroll
      keyboardDismissMode="on-drag"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.page}
    >
      <SectionTitle title="Popular Searches" />
      <View style={styles.chips}>
        {texts
          ? texts.map((text) => (
              <Press key={text} onPress={() => onSearch(text)} style={styles.chip}>
                <CustomText style={styles.text}>{text}</CustomText>
              </Press>
            ))
          : PLACEHOLDER_WIDTHS.map((width) => <Skeleton key={width} style={[styles.chip, { width }]} />)}
      </View>
      {children}
    </ScreenScroll>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: 16 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    height: 34,
    justifyContent: 'center',
    paddingHorizontal: 14,
    backgroundColor: colors.surfaceDark,
    borderRadius: borderRadius.full,
  },
  text: { color: colors.primaryDark, fontFamily: fonts.medium, fontSize: fontSizes.sm },
});
