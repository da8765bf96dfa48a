import { useEffect, useState } from 'react';
import { platformVariant } from '@/core/config/platformVariant';
import { canPlatformPay } from '@/core/platform/payments';

/** Whether Google Pay or Apple Pay can be offered. Android is asked each time that a choice opens. */
export function useCanPhonePay(isOpen = true): boolean {
  const [canPay, setCanPay] = useState(platformVariant === 'ios');
  useEffect(() => {
    if (platformVariant === 'ios' || !isOpen) return;
    canPlatformPay().then(setCanPay, () => setCanPay(false));
  }, [isOpen]);
  return canPay;
}
