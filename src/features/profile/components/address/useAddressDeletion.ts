import { useTranslate } from '@/core/i18n/useTranslate';
import { alertEmitter } from '@/core/utils/emitters';
import { useDeleteAddress } from '../../addressesApi';
import type { SavedAddress } from '../../types';

/** Deletes an address after the user has confirmed it. */
export function useAddressDeletion() {
  const t = useTranslate();
  const { isPending, variables, mutate } = useDeleteAddress();

  function askToDelete(
    { id: addressId, lat, lng }: SavedAddress,
    then: { onSuccess?: () => void; onCancel?: () => void },
  ) {
    if (isPending && variables.addressId === addressId) return;
    alertEmitter.emit('showAlert', {
      type: 'confirm',
      title: t('addressDetails.deleteConfirmTitle'),
      message: t('addressDetails.deleteConfirmMessage'),
      onConfirm: () => mutate({ addressId, lat, lng }, { onSuccess: then.onSuccess }),
      onCancel: then.onCancel,
    });
  }

  return { isDeleting: isPending, askToDelete };
}
