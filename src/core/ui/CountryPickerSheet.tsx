import { StyleSheet, View } from 'react-native';
import { colors, fontSizes } from '@/core/config/theme';
import { BottomSheetUtils } from '@/core/utils/bottomSheet';
import { type Country, countries } from '@/core/utils/countries';
import { CustomText } from './CustomText';
import { Icon } from './Icon';
import { Picture } from './Picture';
import { Press } from './Press';
import { useIsReadable } from './useIsReadable';

type Props = { onCountrySelected: (country: Country) => void };

/** The choice of a phone number's country, as content of the shared bottom sheet. */
export function CountryPickerSheet({ onCountrySelected }: Props) {
  const isReadable = useIsReadable();

  function select(country: Country) {
    onCountrySelected(country);
    BottomSheetUtils.hide();
  }

  return (
    <View>
      {countries.map((country, index) => (
        <Press
          key={country.code}
          disabled={!isReadable}
          onPress={() => select(country)}
          style={[styles.row, index > 0 && styles.parted]}
        >
          <Picture source={country.flag} fit="contain" style={styles.flag} />
          <CustomText style={styles.name}>{country.name}</CustomText>
          <CustomText style={styles.dialCode}>{country.dialCode}</CustomText>
          <Icon name="chevron-right" size={20} color={colors.textMuted} />
        </Press>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { padding: 16, flexDirection: 'row', alignItems: 'center', gap: 12 },
  parted: { borderTopWidth: 1, borderColor: colors.mutedBorder },
  flag: { width: 24, height: 24 },
  name: { flex: 1, color: colors.textMain, fontSize: fontSizes.base },
  dialCode: { color: colors.textMuted, fontSize: fontSizes.base },
});
