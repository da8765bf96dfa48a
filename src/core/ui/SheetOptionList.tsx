import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, spacing } from '@/core/config/theme';
import { BottomSheetUtils } from '@/core/utils/bottomSheet';
import { CustomText } from './CustomText';
import { Icon } from './Icon';
import { Press } from './Press';
import { useIsReadable } from './useIsReadable';

type Props<Value> = {
  options: readonly { id: string | number; label: string; value: Value }[];
  selectedValue: Value | null | undefined;
  onOptionSelected: (value: Value) => void;
};

/** A single choice as content of the shared bottom sheet, which closes once one is made. */
export function SheetOptionList<Value>({ options, selectedValue, onOptionSelected }: Props<Value>) {
  const isReadable = useIsReadable();

  function select(value: Value) {
    onOptionSelected(value);
    BottomSheetUtils.hide();
  }

  return (
    <View role="radiogroup" style={styles.list}>
      {options.map(({ id, label, value }, index) => {
        const selected = value === selectedValue;
        return (
          <Press
            key={id}
            role="radio"
            aria-checked={selected}
            disabled={!isReadable}
            onPress={() => select(value)}
            style={[styles.row, index > 0 && styles.parted]}
          >
            <CustomText style={styles.label}>{label}</CustomText>
            {selected && <Icon name="check" size={20} color={colors.primary} />}
          </Press>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { paddingTop: 16, paddingHorizontal: 16, paddingBottom: spacing.xl },
  row: { paddingVertical: 16, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  parted: { borderTopWidth: 1, borderColor: colors.mutedBorder },
  label: { flexShrink: 1, color: colors.textMain, fontSize: fontSizes.sm, lineHeight: 20 },
});
