import { useState } from 'react';
import { UnderlinedInput } from '@/core/ui/UnderlinedInput';
import { compact } from '@/core/utils/phoneNumber';
import { stopTyping } from '@/core/utils/stopTyping';

/** The backend has no place for this number yet, so it stays in the field. */
export function CustomerPhone({ placeholder }: { placeholder: string }) {
  const [phone, setPhone] = useState('');
  return (
    <UnderlinedInput
      placeholder={placeholder}
      value={phone}
      onChangeText={(text) => setPhone(stopTyping(compact(text), phone, 15))}
      keyboardType="phone-pad"
      autoComplete="tel"
      textContentType="telephoneNumber"
    />
  );
}
