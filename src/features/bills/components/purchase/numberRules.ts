import { formatCurrency, readAmount } from '@/core/utils/money';
import { compact, nationalDigits } from '@/core/utils/phoneNumber';
import { stopTyping } from '@/core/utils/stopTyping';
import type { BillingProductInfo } from '../../types';

/** Malaysian numbers are typed as at home, "0123456789". With this code before them they are complete. */
export const DOMESTIC_CODE = 6;

/** Takes the calling code off a number that the backend proposes. */
export function withoutCode(number: string | null | undefined, code: number): string {
  return (number ?? '').replace(new RegExp(`^\\+?${code}`), '');
}

type Validator = BillingProductInfo['validator'];

/**
 * What the field holds after a number was typed or pasted. Accounts have no code, and keep their letters; a phone's
 * number that serves as one is written as at home.
 */
export function typedNumber(text: string, before: string, { max_length }: Validator, code = ''): string {
  const longest = max_length ? max_length - code.length : Number.POSITIVE_INFINITY;
  const number = code ? behindCode(text, code) : compact(text).replace(/^\+6(?=0)/, '');
  const kept = stopTyping(number, before, longest);
  // Cut, a pasted number would be somebody else's.
  return kept.length > longest ? '' : kept;
}

function behindCode(text: string, code: string): string {
  if (code !== String(DOMESTIC_CODE)) return nationalDigits(text, `+${code}`);
  // At home numbers begin with 0, so "60…" was copied with its code.
  return nationalDigits(text.replace(/^\D*(00)?60\D*0?/, '0'), '+60');
}

/** The calling code counts too. `typedNumber` ensures the longest number. */
export function isTooShort(number: string, { min_length }: Validator, code = ''): boolean {
  return number === '' || code.length + number.length < min_length;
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
