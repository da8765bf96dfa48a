import { useTranslate } from '@/core/i18n/useTranslate';
import { useUserId } from '@/core/store/currentUser';
import { PAYMENT_METHOD_HANDLERS } from '@/core/utils/paymentMethods';
import { useAppNavigation } from '@/core/utils/routes';
import { showToast } from '@/core/utils/showToast';
import { createTransaction } from '../../topupApi';
import type { TopupTransaction } from '../../types';
import { usePayment } from '../../usePayment';

const NOT_STARTED = 'Failed to initialize payment';
const NOT_PAID = 'Payment failed or canceled';

/** Pays for a top-up. `clear` empties the form afterwards. */
export function useTopup(clear: () => void) {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const userId = useUserId();
  const notCredited = t('topup.errorMessage');

  const { start, pay, isPaying } = usePayment({
    kind: 'topup',
    request: createTransaction,
    texts: {
      preparation: NOT_STARTED,
      intent: NOT_STARTED,
      cardSetup: NOT_PAID,
      card: NOT_PAID,
      platformPay: NOT_PAID,
      tempOrder: { failed: 'Payment initialization failed', refused: NOT_STARTED },
      purchase: notCredited,
      paidPurchase: notCredited,
    },
    onDone() {
      clear();
      showToast('success', t('topup.successTitle'), t('topup.successMessage'));
    },
    leave: () => navigation.goBack(),
  });

  function topUp(code: string, amount: number) {
    return pay(async () => {
      const method = PAYMENT_METHOD_HANDLERS[code];
      if (!method) throw new Error(`"${code}" is no way to pay that this app knows.`);
      const purchase = (paymentKey: string | null): TopupTransaction => ({
        user_id: userId,
        payment_method_id: 2,
        order_id: null,
        status: 'succeed',
        type: 'credit',
        error_message: 'Payment is done by user',
        paymentMethod: method,
        paymentKey: paymentKey ?? undefined,
        amount,
      });
      return {
        method,
        amount,
        purchase,
        sheet: { merchantName: 'zavito', countryCode: 'MY', label: 'Topup' },
        bank: {
          metaData: { order_type: 'wallet', order_id: null, orderData: JSON.stringify(purchase(null)) },
          productDesc: 'Wallet Top-up',
          orderType: 'credit',
          droppedRoutes: ['Topup'],
        },
      };
    });
  }

  return { start, topUp, isPaying };
}
