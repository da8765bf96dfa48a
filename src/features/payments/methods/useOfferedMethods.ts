import { useEffect, useState } from 'react';
import { platformVariant } from '@/core/config/platformVariant';
import { canPlatformPay } from '@/core/platform/payments';
import type { PaymentMethodOption } from '@/core/store/records';
import { useAppSelector } from '@/core/store/store';
import { methodsFor, type Offer } from '../purchaseKinds';

/** The payment methods for something, here and now. `isOpen` is false while nobody sees them. */
export function useOfferedMethods(offer: Offer, isOpen = true): PaymentMethodOption[] {
  const { settings, appCountryCode: country } = useAppSelector(({ auth }) => auth);
  const methods = settings?.paymentMethods ?? [];
  const canPhonePay = useCanPhonePay(isOpen && methods.some(({ code }) => code === 'gp_ap'));
  return methodsFor(offer, methods, { country, canPhonePay });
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
