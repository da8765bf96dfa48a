import type { ComponentProps } from 'react';
import { CustomTextInput } from './CustomTextInput';
import { Press } from './Press';

type Props = ComponentProps<typeof CustomTextInput> & { onPress: () => void } & (
    | { label: string }
    /** For fields whose label stands elsewhere. */
    | { 'aria-label': string }
  );

/** Looks like a text field, but opens a choice. */
export function PickerField({ onPress, ...props }: Props) {
  return (
    <Press aria-label={`${props.label ?? props['aria-label']} ${props.value ?? ''}`} onPress={onPress}>
      <CustomTextInput {...props} editable={false} />
    </Press>
  );
}
