import type { ComponentProps } from 'react';
import { CustomTextInput } from './CustomTextInput';
import { Press } from './Press';

type Props = ComponentProps<typeof CustomTextInput> & { label: string; onPress: () => void };

/** Looks like a text field, but opens a choice. */
export function PickerField({ onPress, ...props }: Props) {
  return (
    <Press aria-label={`${props.label} ${props.value ?? ''}`} onPress={onPress}>
      <CustomTextInput {...props} editable={false} />
    </Press>
  );
}
