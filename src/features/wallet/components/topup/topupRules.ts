import type { PaymentMethodOption } from '@/core/store/records';
import { roundToSen } from '@/core/utils/money';

/** Ringgit. */
export const MINIMUM_TOPUP = 2;

/** The typed amount in whole sen, or 0 if the text does not start with a number. */
export function readAmount(text: string): number {
  return roundToSen(Number.parseFloat(text) || 0);
}

/** Neither cash nor the wallet itself can fill the wallet. */
export function topupMethods(methods: PaymentMethodOption[]): PaymentMethodOption[] {
  return methods
    .filter(({ code }) => code !== 'COD' && code !== 'wallet')
    .sort((one, other) => one.pId - other.pId);
}
