import { useMutation } from '@tanstack/react-query';
import { isAccountDeleted } from '@/core/api/client';
import { del, post } from '@/core/api/requests';
import { sendOnce } from '@/core/api/sendOnce';
import { uploadPhoto } from '@/core/api/uploadFiles';
import type { User } from '@/core/store/records';
import { showError } from '@/core/utils/showError';
import { updateUser } from './userApi';

/** Shows its failure itself. */
export function useDeleteAccount() {
  return useMutation({
    mutationFn: (user: User) => sendOnce(del('/customer/delete'), () => isAccountDeleted(user)),
    onError: () => showError('Failed to delete your account.'),
  });
}

type NewPassword = { id: number; password: string };

/** After a lost answer the same password is set once more, since nobody can ask which one is set. */
const changePassword = (change: NewPassword) =>
  sendOnce(updateUser(change), () => updateUser(change).then(() => true));

export function useChangePassword() {
  return useMutation({
    mutationFn: changePassword,
    // One after another: who has left the page and chosen another password must not get the first one back.
    scope: { id: 'password' },
  });
}

export function useVerifyEmail() {
  return useMutation({ mutationFn: (email: string) => post('/customer/sendVerify/email', { email }) });
}

/** Uploads a picture and returns its address. */
export const uploadImage = (uri: string) => uploadPhoto('/files/upload/image/customers/', uri, 'profile.jpg');

export const addRequestLanguage = (wish: { user_id: number; language_name: string; notify_me: boolean }) =>
  post('/customer/language/add', wish);
