import { askCustomer } from './askCustomer';

/** Asks whether to pay once more for what was refused and refunded, with the backend's reason. */
export async function askToRetry(message: string): Promise<boolean> {
  const answer = await askCustomer({
    title: 'Payment Refunded',
    text: `This was refused a moment ago: ${message}`,
    answers: { retry: 'TRY AGAIN' },
  });
  return answer !== null;
}
