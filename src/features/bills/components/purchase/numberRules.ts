import { formatCurrency, readAmount } from '@/core/utils/money';
import { bareNumber, compact, isComplete } from '@/core/utils/phoneNumber';
import { stopTyping } from '@/core/utils/stopTyping';
import type { BillingProductInfo } from '../../types';
import { numberAbroad } from './numbersAbroad';

/** Malaysian numbers are typed as at home, "0123456789". With this code before them they are complete. */
export const DOMESTIC_CODE = 6;

/** Accounts have no code. */
const isAbroad = (code: string) => code !== '' && code !== String(DOMESTIC_CODE);

type Validator = BillingProductInfo['validator'];

/**
 * What the field holds after a number was typed or pasted. Accounts have no code, and keep their letters; a phone's
 * number that serves as one is written as at home.
 */
export function typedNumber(text: string, before: string, { max_length }: Validator, code = ''): string {
  // Abroad there is room for the code, which may be typed along.
  const taken = isAbroad(code) ? 0 : code.length;
  const longest = max_length ? max_length - taken : Number.POSITIVE_INFINITY;
  return stopTyping(toNumber(text, code), before, longest);
}

/** The digit that was typed into a text, wherever the cursor stood, if nothing else has changed. */
export const typedDigit = (text: string, before: string): string | undefined =>
  [...text].find((key, at) => /[\d+]/.test(key) && text.slice(0, at) + text.slice(at + 1) === before);

/** What the field holds at first, if the backend proposes a number: the same as if it was typed. */
export const proposedNumber = (number: string | null | undefined, code = '') => toNumber(number ?? '', code);

function toNumber(text: string, code: string): string {
  if (code === '') return compact(text).replace(/^\+6(?=0)/, '');
  // At home numbers begin with 0, so "60…" was written with its code, and "12…" as behind "+60".
  if (code === String(DOMESTIC_CODE)) return bareNumber(text).replace(/^\+?600?|^(?=1)/, '0');
  return numberAbroad(text, code);
}

/** What is wrong with a number whatever else is typed. */
export function typedNumberFault(number: string, { max_length }: Validator, code = ''): string | null {
  const dialCode = isAbroad(code) ? `+${code}` : '+60';
  const hasOtherCode = number.includes('+') && !dialCode.startsWith(number);
  if (hasOtherCode) return `Only numbers with ${dialCode} can be used here`;
  const mayHoldCode = isAbroad(code) && number.startsWith(code);
  const length = number.length + (mayHoldCode ? 0 : code.length);
  return max_length && length > max_length ? 'This number is too long' : null;
}

/** The calling code counts too. Abroad the limits are the same for all countries, so they let short numbers through. */
export function isWrongNumber(number: string, { min_length, max_length }: Validator, code = ''): boolean {
  const length = code.length + number.length;
  const isTooLong = Boolean(max_length) && length > max_length;
  const isTooShort =
    number === '' || length < min_length || (isAbroad(code) && !isComplete(number, `+${code}`));
  const lacksFirst0 = code === String(DOMESTIC_CODE) && !number.startsWith('0');
  return isTooShort || isTooLong || lacksFirst0 || number.includes('+');
}

export function amountFault(
  amount: number | undefined,
  { min_amount, max_amount }: Validator,
): string | null {
  if (amount !== undefined && amount >= min_amount && amount <= max_amount) return null;
  const [least, most] = [min_amount, max_amount].map(formatCurrency);
  return `Please enter a valid amount between RM ${least} and RM ${most}`;
}

/** What is wrong with an amount while it is typed. */
export function typedAmountFault(text: string, { min_amount, max_amount }: Validator): string | null {
  if (text === '') return null;
  const amount = readAmount(text);
  if (!Number.isInteger(amount)) return 'Please enter whole ringgit, without sen';
  if (amount < min_amount) return `Minimum amount is RM ${formatCurrency(min_amount)}`;
  return amount > max_amount ? `Maximum amount is RM ${formatCurrency(max_amount)}` : null;
}
