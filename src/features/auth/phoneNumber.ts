/** Characters of a number, with dial code and plus. */
const LONGEST_NUMBER = 15;
const SHORTEST_NUMBER = 10;
const FEWEST_DIGITS = 8;

/** Keeps the digits of a typed or pasted text, as many as fit after the dial code. */
export function nationalDigits(text: string, dialCode: string): string {
  // A pasted number may bring the dial code along.
  const national = text.trim().startsWith(dialCode) ? text.trim().slice(dialCode.length) : text;
  return national.replace(/\D/g, '').slice(0, LONGEST_NUMBER - dialCode.length);
}

/** An empty field is not marked as a mistake. */
export function isTooShort(digits: string, dialCode: string): boolean {
  return digits !== '' && digits.length + dialCode.length - 1 < SHORTEST_NUMBER;
}

export const isComplete = (digits: string) => digits.length >= FEWEST_DIGITS;
