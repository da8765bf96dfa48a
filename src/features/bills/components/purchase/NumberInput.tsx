import { type ComponentProps, useState } from 'react';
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
  const [state, setState] = useState<'proposed' | 'replaced' | 'typed'>(number ? 'proposed' : 'typed');

  function change(text: string) {
    const digit = state === 'proposed' ? typedDigit(text, number) : undefined;
    setState(digit ? 'replaced' : 'typed');
    onChange(typedNumber(digit ?? text, number, validator, code));
  }

  return (
    <CardInput
      {...props}
      value={number}
      onChangeText={change}
      // Phones measure the cursor's place from the end of the longer number, so the next digit would come first. Held
      // until then, because they report the cursor's old place together with the digit.
      selection={state === 'replaced' ? { start: number.length } : undefined}
      keyboardType="phone-pad"
    />
  );
}
