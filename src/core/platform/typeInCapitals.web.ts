import type { TextInput } from 'react-native';

/**
 * To be called when a text was typed that the app will write in capitals. The cursor stays where it is: it would
 * jump to the end if the text came back changed.
 */
export function typeInCapitals(input: TextInput | null): void {
  // In the browser, an input is an element.
  const field = input as unknown as HTMLInputElement | null;
  const capitals = field?.value.toUpperCase();
  if (!field || capitals === undefined || capitals === field.value) return;
  const { selectionStart, selectionEnd } = field;
  field.value = capitals;
  field.setSelectionRange(selectionStart, selectionEnd);
}
