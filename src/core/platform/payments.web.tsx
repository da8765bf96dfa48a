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

const FAILED: PaymentFailure = { cancelled: false, message: 'Your card was declined.' };
const CLOSED: PaymentFailure = { cancelled: true, message: 'The payment has been canceled' };

/**
 * What each button tells the backend, and then the app. "Lose the reply" pays, but the reply to the purchase gets
 * lost. The next two pay although the app hears something else, as when a bank approves too late.
 */
const ENDINGS = {
  'Lose the reply': { outcome: 'unheard', failure: null },
  'Pay, then fail': { outcome: 'paid', failure: FAILED },
  'Pay, then close': { outcome: 'paid', failure: CLOSED },
  Close: { outcome: null, failure: CLOSED },
  Decline: { outcome: 'declined', failure: FAILED },
  Pay: { outcome: 'paid', failure: null },
} as const;

const BUTTONS = Object.keys(ENDINGS) as (keyof typeof ENDINGS)[];

/** Tells the backend the outcome first, as the real provider does, so that it can refuse an unpaid order. */
async function pay(title: string, text: string, clientSecret: string): Promise<PaymentFailure | null> {
  const { outcome, failure } = ENDINGS[await sandboxDialog(title, text, BUTTONS, { escape: 'Close' })];
  if (!outcome) return failure;
  try {
    await askControlDoor('pay', { clientSecret, outcome });
  } catch (error) {
    return { cancelled: false, message: (error as Error).message };
  }
  return failure;
}
