import { replyText } from '@/core/api/failureText';
import { useTranslate } from '@/core/i18n/useTranslate';
import { useUserId } from '@/core/store/currentUser';
import { useAppNavigation } from '@/core/utils/routes';
import { showToast } from '@/core/utils/showToast';
import { choosePaymentMethod } from '@/features/payments/choosePaymentMethod';
import { usePayment } from '@/features/payments/usePayment';
import { topupSale } from '../../topupApi';

const NOT_STARTED = 'Failed to initialize payment';
const NOT_PAID = 'Payment failed or canceled';

/** Asks how to pay for a top-up, and pays for it. `setText` changes the amount in the form. */
export function useTopup(amount: number, setText: (text: string) => void) {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const userId = useUserId();

  const { press, isPaying, canLeave } = usePayment({
    sale: topupSale,
    labels: { applePay: 'Topup', bank: 'Wallet Top-up' },
    texts: {
      preparation: NOT_STARTED,
      payment: NOT_PAID,
      intent: NOT_STARTED,
      tempOrder: (failure) => replyText(failure, 'Payment initialization failed', NOT_STARTED),
      purchase: t('topup.errorMessage'),
      purchaseTitle: t('topup.errorTitle'),
    },
    onPressedBought() {
      setText('');
      showToast('success', t('topup.successTitle'), t('topup.successMessage'));
    },
    leave: () => navigation.goBack(),
  });

  function topUp() {
    press({ id: amount, words: t('payments.words.topup') }, (pay) => {
      // Shows exactly what will be charged, rounded to the sen.
      setText(String(amount));
      choosePaymentMethod({
        kind: 'topup',
        onChoose: (method) =>
          pay(async () => ({ method, purchase: { body: toBody() }, confirmPrice: async () => amount })),
      });
    });
  }

  const toBody = () =>
    ({
      user_id: userId,
      payment_method_id: 2,
      order_id: null,
      status: 'succeed',
      type: 'credit',
      error_message: 'Payment is done by user',
      amount,
    }) as const;

  return { topUp, isPaying, canLeave };
}
