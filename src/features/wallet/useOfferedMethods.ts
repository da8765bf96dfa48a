import { useEffect, useState } from 'react';
import { platformVariant } from '@/core/config/platformVariant';
import { canPlatformPay } from '@/core/platform/payments';
import type { PaymentMethodOption } from '@/core/store/records';

type Options = { shouldDisplayCod: boolean; isOpen?: boolean };

/** The payment methods that can be used here and now. */
export function useOfferedMethods(
  methods: PaymentMethodOption[],
  { shouldDisplayCod, isOpen = true }: Options,
): PaymentMethodOption[] {
  const canPhonePay = useCanPhonePay(isOpen && methods.some(({ code }) => code === 'gp_ap'));
  return methods.filter(
    ({ code }) => (code !== 'COD' || shouldDisplayCod) && (code !== 'gp_ap' || canPhonePay),
  );
}

/** Whether Google Pay or Apple Pay is available. On Android this is checked each time the choice offers it. */
function useCanPhonePay(isOffered: boolean): boolean {
  const [canPay, setCanPay] = useState(platformVariant === 'ios');
  useEffect(() => {
    if (platformVariant === 'ios' || !isOffered) return;
    canPlatformPay().then(setCanPay, () => setCanPay(false));
  }, [isOffered]);
  return canPay;
}
