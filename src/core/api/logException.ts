import { store } from '@/core/store/store';
import { print } from '@/core/utils/print';
import { api } from './client';

/** Reports a failure to the backend. Does nothing until a user or guest is signed in. */
export async function logException(
  message: string,
  details = {},
  orderId: number | null = null,
): Promise<void> {
  if (!store.getState().auth.user) return;
  try {
    const metaData = JSON.stringify(details);
    await api.post('/logs/add', { message, metaData, type: 'mobile_exception', orderId });
  } catch (error) {
    print('Failed to log exception', error);
  }
}
