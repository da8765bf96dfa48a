import { useEffect, useState } from 'react';
import { platformVariant } from '@/core/config/platformVariant';
import { canPlatformPay } from '@/core/platform/payments';
import type { PaymentMethodOption } from '@/core/store/records';

type Options = { shouldDisplayCod: boolean; isOpen?: boolean };

/** The methods that can be chosen here and now, in the backend's order. */
export function useOfferedMethods(
  methods: PaymentMethodOption[],
  { shouldDisplayCod, isOpen = true }: Options,
): PaymentMethodOption[] {
  const canPhonePay = useCanPhonePay(isOpen);
  return methods.filter(
    ({ code }) => (code !== 'COD' || shouldDisplayCod) && (code !== 'gp_ap' || canPhonePay),
  );
}

/** Whether Google Pay or Apple Pay can be offered. Android is asked each time that a choice opens. */
function useCanPhonePay(isOpen: boolean): boolean {
  const [canPay, setCanPay] = useState(platformVariant === 'ios');
  useEffect(() => {
    if (platformVariant === 'ios' || !isOpen) return;
    canPlatformPay().then(setCanPay, () => setCanPay(false));
  }, [isOpen]);
  return canPay;
}
