import { useMutation } from '@tanstack/react-query';
import { isAccountDeleted } from '@/core/api/client';
import { refreshFigures } from '@/core/api/refreshFigures';
import { del, post } from '@/core/api/requests';
import { sendOnce } from '@/core/api/sendOnce';
import { uploadPhoto } from '@/core/api/uploadFiles';
import { changeUser } from '@/core/store/authSlice';
import type { User } from '@/core/store/records';
import { store } from '@/core/store/store';
import { showError } from '@/core/utils/showError';
import { toDay } from './components/edit/birthDate';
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

const uploadPicture = (uri: string) => uploadPhoto('/files/upload/image/customers/', uri, 'profile.jpg');

/** What the customer has changed. A new picture is still on the device. */
export type ProfileChanges = Partial<Pick<User, 'name' | 'gender' | 'dateOfBirth' | 'profileUrl'>>;

async function updateProfile({ id, ...changes }: ProfileChanges & Pick<User, 'id'>): Promise<void> {
  // All fields are sent, and another phone may have changed those that were not changed here.
  await refreshFigures(id);
  const { name, gender = null, dateOfBirth, profileUrl } = { ...store.getState().auth.user, ...changes };
  const profile = { id, name, gender, dateOfBirth: toDay(dateOfBirth), ...(profileUrl && { profileUrl }) };
  await updateUser(profile);
  store.dispatch(changeUser(profile));
}

/** Customers may leave the page while their picture uploads, and change a field again. Then the last change counts. */
const lastChanges: { [field: string]: ProfileChanges } = {};

export function useSaveProfile(id: number) {
  const { mutateAsync: update } = useMutation({ mutationFn: updateProfile, scope: { id: 'profile' } });
  return async (changes: ProfileChanges) => {
    for (const field of Object.keys(changes)) lastChanges[field] = changes;
    const uploaded = changes.profileUrl && { profileUrl: await uploadPicture(changes.profileUrl) };
    const fields = Object.entries({ ...changes, ...uploaded });
    await update({ id, ...Object.fromEntries(fields.filter(([field]) => lastChanges[field] === changes)) });
  };
}

export const addRequestLanguage = (wish: { user_id: number; language_name: string; notify_me: boolean }) =>
  post('/customer/language/add', wish);
