import type { FpxResult } from './types';

export type Outcome = 'approved' | 'pending' | 'refused';

/** The bank itself has not decided, or somebody else at the customer's company has to approve the payment too. */
const PENDING = ['09', '99'];

/** How a payment at a bank has ended. While it is pending, the backend may still make the order. */
export function outcomeOf({
  responseCode = '',
  transactionStatus,
}: Pick<FpxResult, 'responseCode' | 'transactionStatus'>): Outcome {
  if (PENDING.includes(responseCode)) return 'pending';
  return transactionStatus === 'Successful' ? 'approved' : 'refused';
}
