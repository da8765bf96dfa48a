import { isSignedIn } from '@/core/store/currentUser';
import { store } from '@/core/store/store';
import { Shared } from '@/core/utils/Shared';

/** The customer whose payment runs. There is only one payment at a time in the whole app. */
export const payer = new Shared<number | null>(null);

// Who has signed out hears no more of the payment, so it would seem to run for ever.
store.subscribe(() => {
  const userId = payer.get();
  if (userId !== null && !isSignedIn(userId)) payer.set(null);
});

export async function whilePaying<Result>(userId: number, work: () => Promise<Result>): Promise<Result> {
  payer.set(userId);
  try {
    return await work();
  } finally {
    if (payer.get() === userId) payer.set(null);
  }
}
