import { Shared } from '@/core/platform/Shared';
import { onUserChange } from '@/core/store/currentUser';

type Payer = {
  userId: number;
  /** Where the payment runs. Only this page waits for its end. */
  page: string;
};

/** The customer whose payment runs. There is only one payment at a time in the whole app. */
export const payer = new Shared<Payer | null>(null);

// Who has signed out hears no more of the payment, so it would seem to run for ever.
onUserChange(() => payer.set(null));

export async function whilePaying<Result>(by: Payer, work: () => Promise<Result>): Promise<Result> {
  payer.set(by);
  try {
    return await work();
  } finally {
    if (payer.get()?.userId === by.userId) payer.set(null);
  }
}
