import { Shared } from '@/core/utils/Shared';

/** The customer whose payment runs. There is only one payment at a time in the whole app. */
export const payer = new Shared<number | null>(null);

export async function whilePaying<Result>(userId: number, work: () => Promise<Result>): Promise<Result> {
  payer.set(userId);
  try {
    return await work();
  } finally {
    if (payer.get() === userId) payer.set(null);
  }
}
