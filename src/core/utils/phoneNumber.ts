import { type Country, countries } from './countries';

/** Characters of a number, with dial code and plus. */
const LONGEST_NUMBER = 15;
const SHORTEST_NUMBER = 10;

/** Numbers copied from the contacts bring marks along that nobody sees. */
export const withoutMarks = (text: string) => text.replace(/\p{Cf}/gu, '');

/** Without blanks and dashes either. */
export const compact = (text: string) => withoutMarks(text).replace(/[\s\p{Pd}]/gu, '');

/** Digits, after a plus if the number is complete. */
const bareNumber = (text: string) => text.replace(/[^\d+]/g, '').replace(/^00(?=[1-9])/, '+');

/**
 * What a field behind a dial code keeps of a typed or pasted number: as many digits as fit. A pasted number may
 * bring the dial code along. A number with another one leaves the field empty.
 */
export function nationalDigits(text: string, dialCode: string): string {
  const number = bareNumber(text);
  const national = number.startsWith(dialCode) ? number.slice(dialCode.length) : number;
  if (national.startsWith('+')) return '';
  return national.replace(/\D/g, '').slice(0, LONGEST_NUMBER - dialCode.length);
}

/**
 * The same for a field whose country can be chosen: it follows the dial code of a pasted number. The 0 before
 * Malaysian numbers is only for calls at home, and is left out.
 */
export function readNumber(text: string, chosen: Country): { country: Country; digits: string } {
  const number = bareNumber(text);
  const country = countries.find(({ dialCode }) => number.startsWith(dialCode)) ?? chosen;
  const digits = nationalDigits(number, country.dialCode);
  return { country, digits: country.code === 'MY' ? digits.replace(/^0/, '') : digits };
}

export const isComplete = (digits: string, dialCode: string) =>
  digits.length + dialCode.length - 1 >= SHORTEST_NUMBER;

/** An empty field is not marked as a mistake. */
export const isTooShort = (digits: string, dialCode: string) =>
  digits !== '' && !isComplete(digits, dialCode);
