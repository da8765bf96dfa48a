import { roundToSen } from '@/core/utils/money';

/** Price plus fee. The backend may write both as texts, which must not be joined. */
export const totalOf = ({ amount, convenienceFee }: { amount: number; convenienceFee: number }) =>
  roundToSen(Number(amount) + Number(convenienceFee));
