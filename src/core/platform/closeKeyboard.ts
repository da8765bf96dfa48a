import { Keyboard } from 'react-native';

/** Takes the focus from the field of each web page on the screen. */
const leaveFields = new Set<() => void>();

/** The app knows nothing of the fields in web pages, so each page says how its field loses the focus. */
export function addPageField(leave: () => void): () => void {
  leaveFields.add(leave);
  return () => leaveFields.delete(leave);
}

export function closeKeyboard(): void {
  Keyboard.dismiss();
  for (const leave of leaveFields) leave();
}
