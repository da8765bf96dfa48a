import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Press } from '@/core/ui/Press';

type Props = {
  /** Two lines each, with a rule between them. */
  tiles: { title: string; text: string; isSelected: boolean }[];
  onChoose: (index: number) => void;
  /** For texts that are no amounts. */
  hasSmallText?: boolean;
};

/** The amounts or packages of a product, two in a row. */
export function ChoiceTiles({ tiles, onChoose, hasSmallText = false }: Props) {
  return (
    <View style={styles.grid}>
      {tiles.map(({ title, text, isSelected }, index) => (
        <Press
          // biome-ignore lint/suspicious/noArrayIndexKey: a tile is its place, and several can say the same
          key={index}
          aria-selected={isSelected}
          onPress={() => onChoose(index)}
          style={[styles.tile, isSelected && styles.selected]}
        >
          <CustomText style={[styles.title, isSelected && styles.onPrimary]}>{title}</CustomText>
          <View style={[styles.rule, isSelected && styles.selectedRule]} />
          <CustomText style={[styles.text, hasSmallText && styles.smallText, isSelected && styles.onPrimary]}>
            {text}
          </CustomText>
        </Press>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 12 },
  tile: {
    width: '48%',
    minHeight: 88,
    paddingHorizontal: 10,
    paddingVertical: 14,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 7,
    backgroundColor: colors.card,
    borderWidth: 1,
    borderColor: colors.card,
    borderRadius: borderRadius.xl,
  },
  selected: { backgroundColor: colors.primary, borderColor: colors.primaryLight },
  title: {
    color: colors.textMain,
    fontFamily: fonts.semiBold,
    fontSize: fontSizes.xl,
    textAlign: 'center',
  },
  rule: { width: 34, height: 2, backgroundColor: colors.primary, borderRadius: 1 },
  selectedRule: { backgroundColor: colors.white },
  text: { color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.base, textAlign: 'center' },
  smallText: { color: colors.textMuted, fontFamily: fonts.regular, fontSize: fontSizes.sm },
  onPrimary: { color: colors.white },
});
