import { useMutation } from '@tanstack/react-query';
import { post } from '@/core/api/requests';
import type { User } from '@/core/store/records';
import { print } from '@/core/utils/print';

/** The user's id and the fields to change. */
type UserUpdate = Pick<User, 'id'> & Partial<User> & { password?: string };

export const updateUser = (update: UserUpdate) => post('/customer/update', update);

/** Changes the backend's record alone: the caller takes the new values over where it shows them. */
export function useUpdateUser() {
  return useMutation({
    mutationFn: updateUser,
    onSuccess: (reply) => print('User updated success', reply),
    onError: ({ message }) => print('An error occured while updating user.', message),
  });
}
