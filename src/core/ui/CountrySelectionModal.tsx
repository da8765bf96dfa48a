import { ScrollView, StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { type Country, countries } from '@/core/utils/countries';
import { BottomModal } from './BottomModal';
import { CustomText } from './CustomText';
import { disc } from './disc';
import { Picture } from './Picture';
import { Press } from './Press';
import { SheetActions } from './SheetActions';
import { useIsReadable } from './useIsReadable';

type Props = {
  visible: boolean;
  onClose: () => void;
  onCountrySelected: (country: Country) => void;
  selectedCountry?: Country | null;
};

export function CountrySelectionModal({ visible, onClose, onCountrySelected, selectedCountry }: Props) {
  const isReadable = useIsReadable(visible);

  function select(country: Country) {
    onCountrySelected(country);
    onClose();
  }

  return (
    <BottomModal visible={visible} title="Select Country" onClose={onClose} maxHeight={0.6} dim="0D">
      <ScrollView role="radiogroup" keyboardShouldPersistTaps="handled" style={styles.list}>
        {countries.map((country) => {
          const selected = country.code === selectedCountry?.code;
          return (
            <Press
              key={country.code}
              role="radio"
              aria-checked={selected}
              disabled={!isReadable}
              onPress={() => select(country)}
              style={[styles.row, selected && styles.selected]}
            >
              <Picture source={country.flag} fit="contain" style={styles.flag} />
              <View style={styles.names}>
                <CustomText style={styles.name}>{country.name}</CustomText>
                <CustomText style={styles.dialCode}>{country.dialCode}</CustomText>
              </View>
              {selected && (
                <View style={styles.mark}>
                  <CustomText aria-hidden style={styles.tick}>
                    ✓
                  </CustomText>
                </View>
              )}
            </Press>
          );
        })}
      </ScrollView>
      <SheetActions actions={[{ label: 'CANCEL', color: colors.textMuted, onPress: onClose }]} />
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 0, flexShrink: 1 },
  row: { padding: 12, flexDirection: 'row', alignItems: 'center', gap: 12, borderRadius: borderRadius.lg },
  selected: { backgroundColor: `${colors.primary}10` },
  flag: { width: 32, height: 32 },
  names: { flex: 1 },
  name: { color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.base },
  dialCode: { color: colors.textMuted, fontSize: fontSizes.sm },
  mark: disc(24, colors.primary),
  tick: { color: colors.white },
});
