import { type Country, countries, getCountryFromPhoneNumber } from './countries';
import { plainDigits } from './plainDigits';
import { stopTyping } from './stopTyping';

/** Characters of a number, with dial code and plus. */
const LONGEST_NUMBER = 15;
const SHORTEST_NUMBER = 11;

/**
 * A phone number as its field holds it: the digits behind the country's dial code. A plus before them is the start of
 * another code, which is a mistake unless the rest of it follows.
 */
export type PhoneNumber = { country: Country; digits: string };

/** Numbers copied from the contacts bring marks along that nobody sees. */
export const withoutMarks = (text: string) => text.replace(/\p{Cf}/gu, '');

/** Without blanks and dashes either. */
export const compact = (text: string) => plainDigits(withoutMarks(text)).replace(/[\s\p{Pd}]/gu, '');

/** Digits, after a plus if the number begins with a country's code. A plus between them is a mistake. */
export const bareNumber = (text: string) =>
  plainDigits(text)
    .replace(/[^\d+]/g, '')
    .replace(/^00/, '+');

/**
 * What a field behind a fixed dial code holds after something was typed or pasted. A number may bring the code along;
 * another country's stays, as a mistake.
 */
function nationalDigits(text: string, dialCode: string): string {
  const number = bareNumber(text);
  const digits = withoutStart(number, dialCode);
  const rest = withoutStart(digits, dialCode.slice(1));
  const national = isComplete(rest, dialCode) ? rest : digits;
  // The 0 before Malaysian numbers is only for calls at home.
  return dialCode === '+60' ? national.replace(/^0(?=.)/, '') : national;
}

const withoutStart = (text: string, start: string) =>
  text.startsWith(start) ? text.slice(start.length) : text;

/** The same for a field whose country can be chosen: it follows the dial code of a number. */
export function readNumber(text: string, chosen: Country, before = ''): PhoneNumber {
  const number = bareNumber(text);
  const country = countries.find(({ dialCode }) => number.startsWith(dialCode)) ?? chosen;
  const { dialCode } = country;
  const digits = stopTyping(nationalDigits(number, dialCode), before, LONGEST_NUMBER - dialCode.length);
  return { country, digits };
}

/** The number of a record, which may lack its plus. Without a known dial code it is taken for a Malaysian one. */
export const storedNumber = (phoneNumber: string | null | undefined): PhoneNumber =>
  readNumber(phoneNumber ?? '', getCountryFromPhoneNumber(phoneNumber) ?? countries[0]);

export function isComplete(digits: string, dialCode: string): boolean {
  const length = dialCode.length + digits.length;
  return !digits.includes('+') && length >= SHORTEST_NUMBER && length <= LONGEST_NUMBER;
}

/** An empty field is not marked as a mistake. */
export const isMistake = (digits: string, dialCode: string) => digits !== '' && !isComplete(digits, dialCode);
