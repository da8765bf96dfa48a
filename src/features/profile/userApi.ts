import { post } from '@/core/api/requests';
import type { User } from '@/core/store/records';

type UserUpdate = Pick<User, 'id'> & Partial<User> & { password?: string };

/** Changes only the backend's record. Update the store with `changeUser`. */
export const updateUser = (update: UserUpdate) => post('/customer/update', update);
