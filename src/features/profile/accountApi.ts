import { useMutation } from '@tanstack/react-query';
import { del, post } from '@/core/api/requests';
import { uploadPhoto } from '@/core/api/uploadFiles';
import { showError } from '@/core/utils/showError';

/** Shows its failure itself. */
export function useDeleteAccount() {
  return useMutation({
    mutationFn: () => del('/customer/delete'),
    onError: () => showError('Failed to delete your account.'),
  });
}

export function useVerifyEmail() {
  return useMutation({ mutationFn: (email: string) => post('/customer/sendVerify/email', { email }) });
}

/** Uploads a picture and returns its address. */
export const uploadImage = (uri: string) => uploadPhoto('/files/upload/image/customers/', uri, 'profile.jpg');

export const addRequestLanguage = (wish: { user_id: number; language_name: string; notify_me: boolean }) =>
  post('/customer/language/add', wish);
