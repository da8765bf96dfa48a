import type { PaymentMethodOption } from '@/core/store/records';

/** Ringgit. */
export const MINIMUM_TOPUP = 2;

/** Neither cash nor the wallet itself can fill the wallet. */
export function topupMethods(methods: PaymentMethodOption[]): PaymentMethodOption[] {
  return methods
    .filter(({ code }) => code !== 'COD' && code !== 'wallet')
    .sort((one, other) => one.pId - other.pId);
}
