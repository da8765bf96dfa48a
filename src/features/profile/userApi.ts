import { post } from '@/core/api/requests';
import type { User } from '@/core/store/records';

/** The user's id and the fields to change. */
type UserUpdate = Pick<User, 'id'> & Partial<User> & { password?: string };

/** Changes the backend's record alone: `changeUser` of the store takes the new values over. */
export const updateUser = (update: UserUpdate) => post('/customer/update', update);
