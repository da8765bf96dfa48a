import { replyText } from '@/core/api/failureText';
import { refreshParcelLists } from '@/core/api/refresh';
import { refreshOrderCounts } from '@/core/api/refreshOrderCounts';
import { useTranslate } from '@/core/i18n/useTranslate';
import { RatingService } from '@/core/utils/RatingService';
import { useAppNavigation } from '@/core/utils/routes';
import { usePayment } from '@/features/wallet/usePayment';
import {
  findOngoingParcels,
  hasSamePoints,
  type ParcelPurchase,
  placeOnDemandParcelOrder,
} from '../../parcelCheckoutApi';

/** Pays for a parcel and shows it among the others. `reload` loads the price again after a refusal. */
export function useParcelPayment(reload: () => void) {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const notStarted = t('expressCheckout.paymentInitFailed');
  return usePayment({
    kind: 'parcel',
    request: placeOnDemandParcelOrder,
    search: { list: findOngoingParcels, isSame: hasSamePoints },
    labels: { applePay: 'Order Payment', bank: 'Parcel Order Payment' },
    closedAtBank: ['OnDemandParcelCheckout', 'SenderDetails', 'ReceiverDetails', 'OnDemandParcelPickAddress'],
    texts: {
      preparation: 'Failed to place order.',
      payment: notStarted,
      tempOrder: (failure) => replyText(failure, notStarted),
      purchase: { refused: 'Failed to place an order.', failed: t('expressCheckout.paymentFailed') },
    },
    onBought({ body: { userId } }: ParcelPurchase) {
      refreshParcelLists(userId);
      refreshOrderCounts(userId);
      RatingService.trackPositiveAction();
    },
    leave: () => navigation.reset({ index: 1, routes: [{ name: 'Main' }, { name: 'ExpressOrders' }] }),
    reload,
  });
}
