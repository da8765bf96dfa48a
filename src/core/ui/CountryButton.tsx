import { StyleSheet } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import type { Country } from '@/core/utils/countries';
import { CustomText } from './CustomText';
import { Icon } from './Icon';
import { Picture } from './Picture';
import { Press } from './Press';

type Props = { country: Country; onPress: () => void };

/** The country code before a phone number. A press lets the user choose another. */
export function CountryButton({ country, onPress }: Props) {
  return (
    <Press
      aria-label={`${country.name} ${country.dialCode}`}
      hitSlop={12}
      onPress={onPress}
      style={styles.row}
    >
      <Picture source={country.flag} fit="contain" style={styles.flag} />
      <CustomText style={styles.dialCode}>{country.dialCode}</CustomText>
      <Icon name="chevron-down" size={18} color={colors.muted} />
    </Press>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingRight: 8,
    borderRightWidth: 1,
    borderColor: colors.line,
  },
  flag: { width: 24, height: 24 },
  dialCode: { color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.sm },
});
