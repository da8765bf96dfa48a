import type { PaymentMethodOption } from '@/core/store/records';
import { useAppSelector } from '@/core/store/store';
import { getPlatformSpecificPaymentMethod } from './methods/getPlatformSpecificPaymentMethod';

/** The payment method that was chosen, by its code. One that is no longer offered counts as none. */
export function usePaymentMethod(chosen: string | null): PaymentMethodOption | undefined {
  const settings = useAppSelector(({ auth }) => auth.settings);
  const method = settings?.paymentMethods?.find(({ code }) => code === chosen);
  return method && getPlatformSpecificPaymentMethod(method, settings);
}
