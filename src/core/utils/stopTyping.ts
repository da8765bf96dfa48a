/**
 * What a field of limited length holds after a change. Typing stops at the longest text. A pasted one that is longer
 * stays whole, for the field's check to refuse: cut, it would be another code or amount.
 */
export const stopTyping = (text: string, before: string, longest: number): string =>
  text.length > longest && before.length >= longest && text.startsWith(before) ? before : text;
