import { StyleSheet, View } from 'react-native';
import radio from '@/assets/visuals/radio.png';
import radioFilled from '@/assets/visuals/radioFilled.png';
import { borderRadius, colors, fontSizes } from '@/core/config/theme';
import type { UserSettings } from '@/core/store/records';
import { CustomText } from '@/core/ui/CustomText';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { useIsReadable } from '@/core/ui/useIsReadable';

type Option = UserSettings['orderResolutionOptions'][number];
type Props = { options: Option[]; selectedOptionId: number; onSelect: (option: Option) => void };

/** The choices of `ResolutionBlock`, as content of the bottom sheet. */
export function ResolutionOptions({ options, selectedOptionId, onSelect }: Props) {
  const isReadable = useIsReadable();
  return (
    <View role="radiogroup" style={styles.list}>
      {options.map((option) => {
        const isSelected = option.id === selectedOptionId;
        return (
          <Press
            key={option.id}
            role="radio"
            aria-checked={isSelected}
            disabled={!isReadable}
            onPress={() => onSelect(option)}
            style={[styles.row, isSelected && styles.selected]}
          >
            <Picture source={isSelected ? radioFilled : radio} style={styles.mark} />
            <CustomText style={styles.name}>{option.optionName}</CustomText>
          </Press>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  // All three usual options fit into the sheet on a small phone.
  list: { paddingVertical: 12, paddingHorizontal: 16, gap: 8 },
  row: {
    minHeight: 50,
    padding: 12,
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderColor: colors.itemTagBorder,
    borderRadius: borderRadius.xl,
  },
  selected: { borderColor: colors.primary },
  mark: { width: 20, height: 20 },
  // Same space as the mark takes on the other side.
  name: { flex: 1, marginRight: 20, color: colors.textMain, fontSize: fontSizes.base, textAlign: 'center' },
});
