import {
  confirmPlatformPayPayment,
  initPaymentSheet,
  isPlatformPaySupported,
  PaymentSheetError,
  PlatformPay,
  PlatformPayError,
  presentPaymentSheet,
  StripeProvider,
} from '@stripe/stripe-react-native';
import type { ReactNode } from 'react';
import { withSystemScreen } from './systemScreen';
import type { CardSheet, PaymentFailure, PaymentsProviderProps, PlatformPayOptions } from './types';

/** Must be at the root of the app. The key may come later. */
export function PaymentsProvider({ publishableKey, merchantId, children }: PaymentsProviderProps): ReactNode {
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
  });
  return toFailure(error);
}

export async function showCardSheet(): Promise<PaymentFailure | null> {
  return toFailure((await withSystemScreen(() => presentPaymentSheet())).error);
}

export function canPlatformPay(): Promise<boolean> {
  return isPlatformPaySupported();
}

export async function confirmPlatformPay(
  clientSecret: string,
  options: PlatformPayOptions,
): Promise<PaymentFailure | null> {
  const { error } = await withSystemScreen(() => confirmPlatformPayPayment(clientSecret, toSheet(options)));
  return toFailure(error);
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
