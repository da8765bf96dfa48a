import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import type { AddressForm } from '@/core/store/addressSlice';
import { CustomText } from '@/core/ui/CustomText';
import { Press } from '@/core/ui/Press';
import { type AddressType, addressTypes, withType } from '../../addressForm';

type Props = {
  type: AddressType;
  onSelect: (fields: Pick<AddressForm, 'addressType' | 'label'>) => void;
};

export function AddressTypeChips({ type: selected, onSelect }: Props) {
  const t = useTranslate();
  return (
    <View role="radiogroup" style={styles.row}>
      {addressTypes.map((type) => (
        <Press
          key={type}
          role="radio"
          aria-checked={type === selected}
          onPress={() => onSelect(withType(type))}
          style={[styles.chip, type === selected && styles.selected]}
        >
          <CustomText style={[styles.label, type === selected && styles.selectedLabel]}>
            {t(`addressTypes.${type}`)}
          </CustomText>
        </Press>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, marginBottom: 16 },
  chip: {
    flex: 1,
    alignItems: 'center',
    paddingVertical: 10,
    backgroundColor: colors.card,
    borderWidth: 1,
    borderColor: colors.card,
    borderRadius: borderRadius.lg,
  },
  selected: { backgroundColor: colors.surface, borderColor: colors.primary },
  label: { color: colors.muted, fontSize: fontSizes.sm },
  selectedLabel: { color: colors.primary, fontFamily: fonts.semiBold },
});
