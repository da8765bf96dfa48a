/** A number with its dial code and plus has at most this many characters. */
const LONGEST_NUMBER = 15;
const SHORTEST_NUMBER = 10;
const FEWEST_DIGITS = 8;

/** What the field keeps of a typed or pasted text: the digits that fit behind the dial code. */
export function nationalDigits(text: string, dialCode: string): string {
  return text.replace(/\D/g, '').slice(0, LONGEST_NUMBER - dialCode.length);
}

/** An empty field is no mistake yet. */
export function isTooShort(digits: string, dialCode: string): boolean {
  return digits !== '' && digits.length + dialCode.length - 1 < SHORTEST_NUMBER;
}

export const isComplete = (digits: string) => digits.length >= FEWEST_DIGITS;
