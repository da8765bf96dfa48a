import { askCustomer } from './askCustomer';

/** Asks whether to order once more although nobody knows yet what became of the last try. */
export async function askToOrderAgain(): Promise<boolean> {
  const answer = await askCustomer({
    title: 'Not Confirmed Yet',
    text: 'Your last try may still arrive. Look at your orders first.',
    answers: { again: 'ORDER AGAIN' },
  });
  return answer !== null;
}

/** Asks whether to pay once more for what was refused and refunded, with the backend's reason. */
export async function askToPayAgain(reason: string): Promise<boolean> {
  const answer = await askCustomer({
    title: 'Payment Refunded',
    text: `This was refused a moment ago: ${reason}`,
    answers: { again: 'TRY AGAIN' },
  });
  return answer !== null;
}
