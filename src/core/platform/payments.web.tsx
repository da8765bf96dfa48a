import { type ReactNode, useEffect } from 'react';
import { askControlDoor } from './controlDoor';
import { sandboxDialog } from './sandboxDialog';
import { hook, record } from './sandboxHook';
import type { CardSheet, PaymentFailure, PaymentsProviderProps, PlatformPayOptions } from './types';

let cardSheet: CardSheet | null = null;

export function PaymentsProvider({ publishableKey, merchantId, children }: PaymentsProviderProps): ReactNode {
  useEffect(() => {
    if (publishableKey) record('PaymentsProvider', { publishableKey, merchantId });
  }, [publishableKey, merchantId]);
  return children;
}

export async function setUpCardSheet(sheet: CardSheet): Promise<PaymentFailure | null> {
  record('setUpCardSheet', sheet);
  if (hook.cardSheetError !== null) return { cancelled: false, message: hook.cardSheetError };
  cardSheet = sheet;
  return null;
}

export async function showCardSheet(): Promise<PaymentFailure | null> {
  record('showCardSheet');
  if (!cardSheet) return { cancelled: false, message: 'No payment sheet has been set up' };
  return pay('Card payment', cardSheet.merchantName, cardSheet.clientSecret);
}

export async function canPlatformPay(): Promise<boolean> {
  if (hook.platformPay === 'fails') throw new Error('The support for platform pay is not known');
  return hook.platformPay;
}

export async function confirmPlatformPay(
  clientSecret: string,
  options: PlatformPayOptions,
): Promise<PaymentFailure | null> {
  record('confirmPlatformPay', clientSecret, options);
  return options.kind === 'google'
    ? pay('Google Pay', options.merchantName, clientSecret)
    : pay('Apple Pay', `${options.label}: ${options.currencyCode} ${options.amount}`, clientSecret);
}

export async function openRazorpay(options: object): Promise<{ razorpay_payment_id?: string }> {
  record('openRazorpay', options);
  throw new Error('This checkout exists on phones only');
}

/** Possible outcomes. With the last one the card is charged, but the reply to the purchase gets lost. */
const OUTCOMES = { Decline: 'declined', Pay: 'paid', 'Lose the reply': 'unheard' } as const;

/** Tells the backend the outcome first, as the real provider does, so that it can refuse an unpaid order. */
async function pay(title: string, text: string, clientSecret: string): Promise<PaymentFailure | null> {
  const buttons = ['Lose the reply', 'Close', 'Decline', 'Pay'] as const;
  const pressed = await sandboxDialog(title, text, buttons, { escape: 'Close' });
  if (pressed === 'Close') return { cancelled: true, message: 'The payment has been canceled' };
  try {
    await askControlDoor('pay', { clientSecret, outcome: OUTCOMES[pressed] });
  } catch (error) {
    return { cancelled: false, message: (error as Error).message };
  }
  return pressed === 'Decline' ? { cancelled: false, message: 'Your card was declined.' } : null;
}
