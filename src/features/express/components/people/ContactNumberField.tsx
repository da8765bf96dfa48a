import { useState } from 'react';
import { colors } from '@/core/config/theme';
import { CountryButton } from '@/core/ui/CountryButton';
import { CountrySelectionModal } from '@/core/ui/CountrySelectionModal';
import { CustomTextInput } from '@/core/ui/CustomTextInput';
import { digitKeyboard } from '@/core/ui/digitKeyboard';
import { readNumber } from '@/core/utils/phoneNumber';
import { splitNumber } from './contactNumber';

type Props = {
  label: string;
  placeholder: string;
  error: string | false;
  /** With the dial code, which also tells the country. */
  value: string;
  onChange: (contactNumber: string) => void;
};

export function ContactNumberField({ label, placeholder, error, value, onChange }: Props) {
  const [isChoosing, setIsChoosing] = useState(false);
  const { country, digits } = splitNumber(value);

  function changeNumber(text: string) {
    const number = readNumber(text, country, digits);
    onChange(number.country.dialCode + number.digits);
  }

  return (
    <>
      <CustomTextInput
        label={label}
        placeholder={placeholder}
        error={error}
        value={digits}
        onChangeText={changeNumber}
        keyboardType={digitKeyboard}
        inputColor={colors.card}
        leftIcon={<CountryButton country={country} onPress={() => setIsChoosing(true)} />}
      />
      <CountrySelectionModal
        visible={isChoosing}
        onClose={() => setIsChoosing(false)}
        onCountrySelected={({ dialCode }) => onChange(dialCode)}
        selectedCountry={country}
      />
    </>
  );
}
