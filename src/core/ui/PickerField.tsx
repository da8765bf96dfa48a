import type { ComponentProps } from 'react';
import { Keyboard } from 'react-native';
import { CustomTextInput } from './CustomTextInput';
import { Press } from './Press';

type Props = ComponentProps<typeof CustomTextInput> & { onPress: () => void } & (
    | { label: string }
    /** For fields whose label stands elsewhere. */
    | { 'aria-label': string }
  );

/** Looks like a text field, but opens a choice. */
export function PickerField({ onPress, ...props }: Props) {
  const label = props.label ?? props['aria-label'];
  // On phones, nothing inside can be found by itself.
  const name = [label, props.value || props.placeholder, props.error].filter(Boolean).join(' ');

  function open() {
    Keyboard.dismiss();
    onPress();
  }

  return (
    <Press aria-label={name} onPress={open}>
      <CustomTextInput {...props} editable={false} />
    </Press>
  );
}
