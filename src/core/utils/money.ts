import { plainDigits } from './plainDigits';

/**
 * Use it once for every sum, where the sum is made. `toPrecision` removes the noise of binary fractions
 * (1.005 * 100 = 100.49999999999999).
 */
export function roundToSen(amount: number): number {
  return Math.round(Number((amount * 100).toPrecision(15))) / 100;
}

/**
 * An amount of a reply. It may come as text, and "5.00" + 3 would be "5.003". Null when there is none. Use it where
 * the reply is read.
 */
export function amountIn(value: number | string | null | undefined): number | null {
  const amount = typeof value === 'string' ? Number.parseFloat(value) : value;
  return Number.isFinite(amount) ? (amount as number) : null;
}

/** The same for a record that holds only amounts. Those that are missing are left out. */
export function amountsIn<Name extends string>(record: { [One in Name]?: number | string | null }) {
  const amounts = Object.entries<number | string | null | undefined>(record).flatMap(([name, value]) => {
    const amount = amountIn(value);
    return amount === null ? [] : [[name, amount] as const];
  });
  return Object.fromEntries(amounts) as { [One in Name]?: number };
}

/** What an input for amounts shows of a typed or pasted text: all of it, with digits that everybody can read. */
export const amountText = (text: string) => plainDigits(text).replace(/٫/g, '.');

/**
 * A typed amount in whole sen, or 0 if there is none. Some keypads have only a comma for the decimals, but "1,000" is
 * a thousand. Not a number where one would have to guess: "10 50" may be 10.50 or 1050.
 */
export function readAmount(text: string): number {
  const digits = text
    .replace(/^[^\d.\p{Pd}]+|\D+$/gu, '')
    .replace(/(?<=\d)[,\s\p{Pd}](?=\d{3}(?!\d))/gu, '')
    .replace(',', '.');
  if (/[^\d.]/.test(digits)) return Number.NaN;
  return roundToSen(Number.parseFloat(digits) || 0);
}

/** An amount as shown to users: "RM 12.50". */
export function ringgit(amount: number | string | null | undefined): string {
  return `RM ${formatCurrency(amount)}`;
}

/** An amount without its currency: "12.50". */
export function formatCurrency(amount: number | string | null | undefined): string {
  return (amountIn(amount) ?? 0).toFixed(2);
}

/** A compact count, such as 1.5K. */
export function formatNumber(count: number): string {
  if (count >= 1e9) return `${(count / 1e9).toFixed(1)}B`;
  if (count >= 1e6) return `${(count / 1e6).toFixed(1)}M`;
  if (count >= 1e3) return `${(count / 1e3).toFixed(1)}K`;
  return String(count);
}

/** Tips for the rider to choose from, in ringgit. */
export const tipOptions = [{ value: 0 }, { value: 2 }, { value: 4 }, { value: 5 }, { value: 10 }];
