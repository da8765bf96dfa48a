import { replyText } from '@/core/api/failureText';
import { refreshParcelLists } from '@/core/api/refresh';
import { useTranslate } from '@/core/i18n/useTranslate';
import { useAppSelector } from '@/core/store/store';
import { alertEmitter } from '@/core/utils/emitters';
import { useAppNavigation } from '@/core/utils/routes';
import { showError } from '@/core/utils/showError';
import { usePayment } from '@/features/payments/usePayment';
import { usePaymentMethod } from '@/features/payments/usePaymentMethod';
import { parcelSale } from '../../parcelCheckoutApi';
import type { ParcelPriceBreakdown } from '../../types';
import { subjectOf, toParcelOrder, withAddresses } from './parcelOrder';

type Price = { confirmPrice: () => Promise<ParcelPriceBreakdown | null>; refresh: () => void };

/** Pays for the parcel in the draft and shows it among the others. */
export function useParcelPlacement({ confirmPrice, refresh }: Price) {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const draft = useAppSelector(({ onDemandParcel }) => onDemandParcel);
  const user = useAppSelector(({ auth }) => auth.user);
  const method = usePaymentMethod(draft.paymentMethod)?.code;
  const notStarted = t('expressCheckout.paymentInitFailed');

  const { press, isPaying, canLeave } = usePayment({
    sale: parcelSale,
    labels: { applePay: 'Order Payment', bank: 'Parcel Order Payment' },
    closedAtBank: ['OnDemandParcelCheckout', 'SenderDetails', 'ReceiverDetails', 'OnDemandParcelPickAddress'],
    texts: {
      preparation: 'Failed to place order.',
      payment: notStarted,
      tempOrder: (failure) => replyText(failure, notStarted),
      purchase: 'Failed to place an order.',
    },
    leave: () => navigation.reset({ index: 1, routes: [{ name: 'Main' }, { name: 'ExpressOrders' }] }),
    reload(after) {
      if (after !== 'unanswered') refresh();
      // The parcel may have been made, and only the answer got lost.
      if (user) refreshParcelLists(user.id);
    },
  });

  function placeOrder() {
    const order = user && toParcelOrder(draft, user);
    if (!order) return showError('Please add both pickup and receiver address.');
    press({ ...subjectOf(order), method }, (pay) => {
      if (!method) return showError('Please select a payment method');
      if (!user.isPhoneVerified) return askToVerifyPhone();
      pay(async () => {
        const body = await withAddresses(order);
        return { method, purchase: { body }, confirmPrice: confirmOrder };
      });
    });
  }

  async function confirmOrder(): Promise<number | null> {
    const confirmed = await confirmPrice();
    if (!confirmed?.rudStatusEnabled) return confirmed?.totalPrice ?? null;
    // The notice may be out of sight.
    showError(t('expressCheckout.busySubtext'), { title: t('expressCheckout.busyHeader') });
    return null;
  }

  const askToVerifyPhone = () =>
    alertEmitter.emit('showAlert', {
      type: 'confirm',
      title: t('expressCheckout.notVerifiedTitle'),
      message: t('expressCheckout.notVerifiedMessage'),
      confirmText: t('expressCheckout.notVerifiedConfirmText'),
      onConfirm: () => navigation.navigate('EditProfile'),
    });

  return { placeOrder, isPaying, canLeave };
}
