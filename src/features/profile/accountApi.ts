import { useMutation } from '@tanstack/react-query';
import { del } from '@/core/api/requests';
import { showToast } from '@/core/utils/showToast';

/** Tells the user itself when it fails. */
export function useDeleteAccount() {
  return useMutation({
    mutationFn: () => del('/customer/delete'),
    onError: () => showToast('error', 'Error', 'Failed to delete your account.'),
  });
}
