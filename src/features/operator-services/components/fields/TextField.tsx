import type { KeyboardTypeOptions } from 'react-native';
import { colors } from '@/core/config/theme';
import { CustomTextInput } from '@/core/ui/CustomTextInput';
import { withoutMarks } from '@/core/utils/phoneNumber';
import type { FieldType } from '../../types';
import type { FieldProps } from './types';

/** Types that have no control of their own yet are missing: they take text of any kind and length. */
const keyboards: Partial<Record<FieldType, KeyboardTypeOptions>> = {
  text: 'default',
  textarea: 'default',
  number: 'numeric',
  email: 'email-address',
  phone: 'phone-pad',
};

export function TextField({ field, answer, error, onChange }: FieldProps<string>) {
  const { type, label, placeholder, validation } = field;
  const isPhone = type === 'phone';
  return (
    <CustomTextInput
      label={label}
      value={answer ?? ''}
      onChangeText={(text) => onChange(isPhone ? withoutMarks(text) : text)}
      placeholder={placeholder ?? undefined}
      error={error}
      // A pasted number that is too long is not cut: it would become another one.
      maxLength={(!isPhone && keyboards[type] && validation?.maxLength) || undefined}
      keyboardType={keyboards[type]}
      autoCapitalize={type === 'email' ? 'none' : undefined}
      multiline={type === 'textarea'}
      numberOfLines={5}
      inputColor={colors.card}
    />
  );
}
