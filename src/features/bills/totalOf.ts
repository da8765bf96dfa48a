import { amountIn, roundToSen } from '@/core/utils/money';

type Amount = number | string | null | undefined;

/** Price plus fee. Either may come as text, and one may be missing. */
export const totalOf = ({ amount, convenienceFee }: { amount: Amount; convenienceFee: Amount }) =>
  roundToSen((amountIn(amount) ?? 0) + (amountIn(convenienceFee) ?? 0));
