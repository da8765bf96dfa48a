import { failureText } from '@/core/api/failureText';
import { queryClient } from '@/core/api/queryClient';
import { refreshParcel, refreshParcelLists } from '@/core/api/refresh';
import { useTranslate } from '@/core/i18n/useTranslate';
import { useUserId } from '@/core/store/currentUser';
import { confirmNews } from '@/core/utils/confirmedNews';
import { alertEmitter } from '@/core/utils/emitters';
import { useAppNavigation, useWhenInFront } from '@/core/utils/routes';
import { showError } from '@/core/utils/showError';
import { showToast } from '@/core/utils/showToast';
import { useOneRun } from '@/core/utils/useOneRun';
import { cancellationOf } from '@/features/tracking/orderTopics';
import { fetchParcelDetails, parcelDetailsQuery, updateParcelOrderStatus } from '../../parcelOrdersApi';

/** Cancels a parcel, after a question. */
export function useCancelParcel(parcelId: number) {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const userId = useUserId();
  const { isRunning, run } = useOneRun();
  const whenInFront = useWhenInFront();

  function ask(trackingNumber: string) {
    alertEmitter.emit('showAlert', {
      type: 'confirm',
      title: 'CANCEL ORDER',
      message: 'Are you sure you want to cancel this order?',
      cancelText: t('alert.doNotCancel'),
      onConfirm: () => run(() => cancel(trackingNumber)),
    });
  }

  async function cancel(trackingNumber: string) {
    try {
      await updateParcelOrderStatus({ id: parcelId, status: 'cancelled', notes: 'Cancelled by user' });
    } catch (failure) {
      // The answer may have got lost. The parcel itself tells what has become of it.
      if ((await readStatus(parcelId)) !== 'cancelled') {
        const text = failureText(failure, 'Failed to cancel this order.');
        return whenInFront(() => showError(text));
      }
    }
    confirmNews(cancellationOf(trackingNumber));
    showToast('success', 'Success', 'Order cancelled successfully');
    refreshParcelLists(userId);
    refreshParcel(parcelId);
    if (navigation.isFocused()) navigation.goBack();
  }

  return { isCancelling: isRunning, cancel: ask };
}

async function readStatus(parcelId: number) {
  const details = await fetchParcelDetails(parcelId).catch(() => null);
  if (details) queryClient.setQueryData(parcelDetailsQuery(parcelId).queryKey, details);
  return details?.parcel.orderStatus;
}
