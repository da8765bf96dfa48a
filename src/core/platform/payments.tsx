import {
  confirmPlatformPayPayment,
  initPaymentSheet,
  isPlatformPaySupported,
  PaymentIntent,
  PaymentSheetError,
  PlatformPay,
  PlatformPayError,
  presentPaymentSheet,
  StripeProvider,
} from '@stripe/stripe-react-native';
import { type ReactNode, useEffect } from 'react';
import { platformVariant } from '@/core/config/platformVariant';
import { onAppStateChange } from './appState';
import { PaymentNotOpened } from './PaymentNotOpened';
import { untilClosed, withSystemScreen } from './systemScreen';
import type { CardSheet, PaymentFailure, PaymentsProviderProps, PlatformPayOptions } from './types';

/** The bank's page in the card sheet leads back to it with this link, whose scheme stands in `app.config.ts`. */
const RETURN_LINK = 'zavito://card-payment';

/** For Apple Pay. Set once there is a key for payments. */
let merchant: string | undefined;

/** Must be at the root of the app. The key may come later. */
export function PaymentsProvider({ publishableKey, merchantId, children }: PaymentsProviderProps): ReactNode {
  useEffect(() => {
    if (publishableKey) merchant = merchantId;
  }, [publishableKey, merchantId]);
  return (
    <StripeProvider publishableKey={publishableKey ?? ''} merchantIdentifier={merchantId}>
      {children}
    </StripeProvider>
  );
}

/** Like the other payments, resolves with null on success. */
export async function setUpCardSheet(sheet: CardSheet): Promise<PaymentFailure | null> {
  const { error } = await initPaymentSheet({
    paymentIntentClientSecret: sheet.clientSecret,
    merchantDisplayName: sheet.merchantName,
    customerId: sheet.customerId,
    returnURL: RETURN_LINK,
  });
  return toFailure(error);
}

export async function showCardSheet(): Promise<PaymentFailure | null> {
  return toFailure((await withSystemScreen(() => presentPaymentSheet())).error);
}

/** Without a key, the question itself would close the app on Android. */
export async function canPlatformPay(): Promise<boolean> {
  if (merchant === undefined || (platformVariant === 'ios' && merchant === '')) return false;
  return isPlatformPaySupported();
}

/** Google Pay reports no error when the bank has refused the card: only the payment's status tells. */
const PAID = [
  PaymentIntent.Status.Succeeded,
  PaymentIntent.Status.Processing,
  PaymentIntent.Status.RequiresCapture,
];

/** What `@stripe/stripe-react-native` answers on iOS to all later tries when Apple Pay has never opened. */
const STILL_OPENING = 'Apple Pay is already in progress';

/** Rejects with `PaymentNotOpened` when iOS refuses to open Apple Pay. */
export async function confirmPlatformPay(
  clientSecret: string,
  options: PlatformPayOptions,
): Promise<PaymentFailure | null> {
  // A try without Apple Pay would never end for iOS, which then refuses all later ones.
  if (options.kind === 'apple' && !(await canPlatformPay())) {
    return { cancelled: false, message: 'Apple Pay is not set up on this phone.' };
  }
  const { error, paymentIntent } = await withSystemScreen(() => {
    const answer = confirmPlatformPayPayment(clientSecret, toSheet(options));
    return options.kind === 'apple' ? Promise.race([answer, untilRefused()]) : answer;
  });
  if (error?.message === STILL_OPENING) {
    throw new PaymentNotOpened(
      'Apple Pay could not be opened. Please choose another method, or close the app and open it again.',
    );
  }
  if (error) return toFailure(error);
  const isPaid = PAID.some((status) => status === paymentIntent?.status);
  return isPaid ? null : { cancelled: false, message: 'The payment was not completed.' };
}

/** Slow phones need a while to open Apple Pay. */
const LONGEST_OPENING_MS = 10_000;

/**
 * Some iPhones refuse to open Apple Pay, and never answer. While it is open, the app is inactive and gets no touches. So
 * after a touch, an app that has not been inactive is still without it. One in the background was inactive because the
 * customer has left it.
 */
async function untilRefused(): ReturnType<typeof confirmPlatformPayPayment> {
  let hasOpened = false;
  const end = onAppStateChange((state) => {
    if (state !== 'active') hasOpened = state === 'inactive';
  });
  await untilClosed();
  await new Promise((resolve) => setTimeout(resolve, LONGEST_OPENING_MS));
  end();
  if (hasOpened) return new Promise(() => {});
  return { error: { code: PlatformPayError.Failed, message: STILL_OPENING } };
}

/** Checkout of another provider, loaded only when needed. */
export async function openRazorpay(options: object): Promise<{ razorpay_payment_id?: string }> {
  const { default: checkout } = await import('react-native-razorpay');
  return withSystemScreen(() => checkout.open(options));
}

function toSheet(options: PlatformPayOptions): PlatformPay.ConfirmParams {
  if (options.kind === 'google') {
    return {
      googlePay: {
        testEnv: options.testEnv,
        merchantName: options.merchantName,
        merchantCountryCode: options.countryCode,
        currencyCode: options.currencyCode,
        billingAddressConfig: {
          format: PlatformPay.BillingAddressFormat.Full,
          isPhoneNumberRequired: true,
          isRequired: true,
        },
      },
    };
  }
  const { label, amount, asksForPhone, countryCode, currencyCode } = options;
  return {
    applePay: {
      cartItems: [{ label, amount, paymentType: PlatformPay.PaymentType.Immediate }],
      merchantCountryCode: countryCode,
      currencyCode,
      requiredBillingContactFields: asksForPhone ? [PlatformPay.ContactField.PhoneNumber] : [],
    },
  };
}

function toFailure(error: { code: string; message: string } | undefined): PaymentFailure | null {
  if (!error) return null;
  const cancelled = error.code === PaymentSheetError.Canceled || error.code === PlatformPayError.Canceled;
  return { cancelled, message: error.message };
}
