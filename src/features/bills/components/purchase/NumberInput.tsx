import { type ComponentProps, useState } from 'react';
import type { TextInputProps } from 'react-native';
import { CardInput } from '@/core/ui/CardInput';
import type { BillingProductInfo } from '../../types';
import { typedDigit, typedNumber } from './numberRules';

type Props = Pick<ComponentProps<typeof CardInput>, 'label' | 'prefix' | 'placeholder' | 'corner'> & {
  number: string;
  onChange: (number: string) => void;
  /** Calling code, without the plus; empty for numbers that have none. */
  code?: string;
  validator: BillingProductInfo['validator'];
};

/** The phone or account to pay for. It begins with a proposal, which a typed digit replaces. */
export function NumberInput({ number, onChange, code, validator, ...props }: Props) {
  const [isProposed, setIsProposed] = useState(number !== '');
  const [selection, setSelection] = useState<TextInputProps['selection']>();

  function change(text: string) {
    const digit = isProposed ? typedDigit(text, number) : undefined;
    const next = typedNumber(digit ?? text, number, validator, code);
    setIsProposed(false);
    // Phones measure the cursor's place from the end of the longer number, so the next digit would come first.
    setSelection(digit ? { start: next.length } : undefined);
    onChange(next);
  }

  return (
    <CardInput
      {...props}
      value={number}
      onChangeText={change}
      selection={selection}
      onSelectionChange={() => setSelection(undefined)}
      keyboardType="phone-pad"
    />
  );
}
