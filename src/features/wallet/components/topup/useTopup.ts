import { replyText } from '@/core/api/failureText';
import { useTranslate } from '@/core/i18n/useTranslate';
import { useUserId } from '@/core/store/currentUser';
import { useAppNavigation } from '@/core/utils/routes';
import { showToast } from '@/core/utils/showToast';
import { topupSale } from '../../topupApi';
import type { Topup } from '../../types';
import { type Pay, usePayment } from '../../usePayment';

const NOT_STARTED = 'Failed to initialize payment';
const NOT_PAID = 'Payment failed or canceled';

/** Pays for a top-up. `clear` empties the form afterwards. */
export function useTopup(clear: () => void) {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const userId = useUserId();

  const { press, isPaying } = usePayment({
    sale: topupSale,
    labels: { applePay: 'Topup', bank: 'Wallet Top-up' },
    closedAtBank: ['Topup'],
    texts: {
      preparation: NOT_STARTED,
      payment: NOT_PAID,
      intent: NOT_STARTED,
      tempOrder: (failure) => replyText(failure, 'Payment initialization failed', NOT_STARTED),
      purchase: t('topup.errorMessage'),
      purchaseTitle: t('topup.errorTitle'),
    },
    onPressedBought() {
      clear();
      showToast('success', t('topup.successTitle'), t('topup.successMessage'));
    },
    leave: () => navigation.goBack(),
  });

  const topUp = (pay: Pay<Topup>, method: string, amount: number) =>
    pay(async () => ({
      method,
      confirmPrice: async () => amount,
      purchase: {
        body: {
          user_id: userId,
          payment_method_id: 2,
          order_id: null,
          status: 'succeed',
          type: 'credit',
          error_message: 'Payment is done by user',
          amount,
        },
      },
    }));

  return {
    /** Settles earlier top-ups. `goOn` asks for the payment method, and then calls `topUp`. */
    begin: (amount: number, goOn: (pay: Pay<Topup>) => void) =>
      press({ id: amount, words: 'your top-up' }, goOn),
    topUp,
    isPaying,
  };
}
