import { useMutation } from '@tanstack/react-query';
import { isAccountDeleted } from '@/core/api/client';
import { refreshUser } from '@/core/api/refreshUser';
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

/** When the newest save of each field began. Customers may leave the page while their picture uploads, and save again. */
const savedAt: { [field: string]: number } = {};

type ProfileSave = { id: number; changes: ProfileChanges; startedAt: number };

async function updateProfile({ id, changes, startedAt }: ProfileSave): Promise<void> {
  // All fields are sent, and another phone may have changed those that were not changed here.
  await refreshUser(id, { timeout: 5000 });
  const newest = Object.entries(changes).filter(([field]) => startedAt >= (savedAt[field] ?? 0));
  const fields = { ...store.getState().auth.user, ...Object.fromEntries(newest) };
  const { name, gender = null, dateOfBirth, profileUrl } = fields;
  const profile = { id, name, gender, dateOfBirth: toDay(dateOfBirth), ...(profileUrl && { profileUrl }) };
  await updateUser(profile);
  for (const [field] of newest) savedAt[field] = startedAt;
  store.dispatch(changeUser(profile));
}

export function useSaveProfile(id: number) {
  const { mutateAsync: update } = useMutation({ mutationFn: updateProfile, scope: { id: 'profile' } });
  return async (changes: ProfileChanges) => {
    const startedAt = performance.now();
    const uploaded = changes.profileUrl && { profileUrl: await uploadPicture(changes.profileUrl) };
    await update({ id, changes: { ...changes, ...uploaded }, startedAt });
  };
}

export const addRequestLanguage = (wish: { user_id: number; language_name: string; notify_me: boolean }) =>
  post('/customer/language/add', wish);
