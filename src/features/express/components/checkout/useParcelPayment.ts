import { replyText } from '@/core/api/failureText';
import { refreshParcelLists } from '@/core/api/refresh';
import { useTranslate } from '@/core/i18n/useTranslate';
import { useUserId } from '@/core/store/currentUser';
import { useAppNavigation } from '@/core/utils/routes';
import { usePayment } from '@/features/wallet/usePayment';
import { parcelSale } from '../../parcelCheckoutApi';

/** Pays for a parcel and shows it among the others. `refreshPrice` is called after a refusal. */
export function useParcelPayment(refreshPrice: () => void) {
  const t = useTranslate();
  const userId = useUserId();
  const navigation = useAppNavigation();
  const notStarted = t('expressCheckout.paymentInitFailed');
  return usePayment({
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
    reload() {
      refreshPrice();
      // The parcel may have been made, and only the answer got lost.
      refreshParcelLists(userId);
    },
  });
}
