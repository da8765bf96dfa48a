/** Ringgit. */
const MINIMUM_TOPUP = 2;

/** What is wrong with an amount while it is typed. */
export function topupFault(amount: number): string | null {
  if (Number.isNaN(amount)) return 'Please enter an amount such as 10.50';
  return amount > 0 && amount < MINIMUM_TOPUP ? `Minimum amount is RM ${MINIMUM_TOPUP}` : null;
}
