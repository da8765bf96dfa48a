import { formatCurrency } from '@/core/utils/money';
import type { BillingProductInfo } from '../../types';

/** Malaysian numbers are typed as at home, "0123456789". With this code before them they are complete. */
export const DOMESTIC_CODE = 6;

/** Takes the calling code off a number that the backend proposes. */
export function withoutCode(number: string | null | undefined, code: number): string {
  return (number ?? '').replace(new RegExp(`^\\+?${code}`), '');
}

type Validator = BillingProductInfo['validator'];

/** The calling code counts too. The longest number is ensured by the field. */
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
  if (Number(text) < min_amount) return `Minimum amount is RM ${formatCurrency(min_amount)}`;
  return Number(text) > max_amount ? `Maximum amount is RM ${formatCurrency(max_amount)}` : null;
}
