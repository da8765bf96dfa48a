/*
 * Opens the Razorpay checkout for an amount in ringgit and turns each ending into a Result.
 * Reading the settings, converting the amount and waiting for the checkout all happen inside one
 * try, so missing settings and a rejected checkout take the same path to a failure. Only a payment
 * id counts as success.
 */
import { openRazorpay } from '@/core/platform/payments';
import type { User, UserSettings } from '@/core/store/records';
import { roundToSen } from '@/core/utils/money';

/**
 * error is set only when something was thrown, so it is missing when the checkout returned without
 * a payment id.
 */
type Result = { success: boolean; message: string; razorpay_payment_id?: string; error?: unknown };

/** The earlier way of online banking, in another provider's checkout. Never rejects. */
export async function handleRazorpayPayment(
  { razorPaySettings, appIcon }: Pick<UserSettings, 'razorPaySettings' | 'appIcon'>,
  amount: string,
  { email, name, phoneNumber }: User,
): Promise<Result> {
  try {
    if (!razorPaySettings) throw new Error('The settings hold no key for this checkout.');
    const { key, currency, theme, method } = razorPaySettings;
    // Picked one by one, so that only these five switches are passed on, whatever else the
    // settings hold.
    const { card, fpx, netbanking, upi, wallet } = method;
    // Rounding to sen is not enough by itself, because the product can be off again: '19.99'
    // becomes 1998.9999999999998, then 1999 and is sent as '1999'.
    const { razorpay_payment_id } = await openRazorpay({
      description: 'Order Payment',
      image: appIcon,
      currency: currency || 'MYR',
      key,
      // In sen.
      amount: String(Math.round(roundToSen(Number(amount)) * 100)),
      name: 'zavito',
      prefill: { email, contact: phoneNumber, name },
      theme,
      method: { card, fpx, netbanking, upi, wallet },
    });
    return razorpay_payment_id
      ? { success: true, razorpay_payment_id, message: 'Payment successful' }
      : { success: false, message: 'Payment failed - no payment Id received' };
  } catch (error) {
    // A rejection by the checkout may explain itself in description. An ordinary Error has none
    // and gets the general text, while the original stays in error for the caller.
    const { description } = error as { description?: string };
    return { success: false, error, message: description || 'Payment failed' };
  }
}
