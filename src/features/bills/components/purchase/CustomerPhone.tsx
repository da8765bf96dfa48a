import { useState } from 'react';
import { UnderlinedInput } from '@/core/ui/UnderlinedInput';

/** The backend has no place for this number yet, so it stays in the field. */
export function CustomerPhone({ placeholder }: { placeholder: string }) {
  const [phone, setPhone] = useState('');
  return (
    <UnderlinedInput
      placeholder={placeholder}
      value={phone}
      onChangeText={setPhone}
      keyboardType="phone-pad"
      autoComplete="tel"
      textContentType="telephoneNumber"
      maxLength={15}
    />
  );
}
