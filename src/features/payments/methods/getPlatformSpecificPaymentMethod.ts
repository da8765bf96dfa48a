import { platformVariant } from '@/core/config/platformVariant';
import { PROD_URL } from '@/core/config/settings';
import type { PaymentMethodOption, UserSettings } from '@/core/store/records';

/** The backend has one method for both phones; customers see Google Pay or Apple Pay. */
export function getPlatformSpecificPaymentMethod(
  method: PaymentMethodOption,
  settings: Pick<UserSettings, 'googlePay' | 'applePay'> | null,
): PaymentMethodOption {
  if (method.code !== 'gp_ap') return method;
  const [name, icon, file] =
    platformVariant === 'ios'
      ? ['Apple Pay', settings?.applePay, 'applepay']
      : ['Google Pay', settings?.googlePay, 'googlepay'];
  return { ...method, name, icon: icon || `${PROD_URL}/imagesData/others/${file}.png` };
}
