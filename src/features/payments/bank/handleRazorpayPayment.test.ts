/*
 * Checks what the checkout is asked for and how each way in which it can end becomes a result. The
 * platform's payment module is mocked, so each test decides itself what the checkout gives back or
 * throws.
 */
import * as payments from '@/core/platform/payments';
import { handleRazorpayPayment } from './handleRazorpayPayment';

// Jest's Babel plugin lifts this call above the imports, so the tested function already receives
// the mock.
jest.mock('@/core/platform/payments');

const method = { card: false, fpx: true, netbanking: false, upi: false, wallet: false };
const settings = {
  appIcon: 'icon.png',
  razorPaySettings: { key: 'rzp_1', theme: { color: '#F60' }, method },
};
const user = { id: 7, email: 'aina@example.com', name: 'Aina', phoneNumber: '+60121234567' };
const open = jest.mocked(payments.openRazorpay);

test('the checkout is opened with the amount in sen, and its payment is given back', async () => {
  open.mockResolvedValue({ razorpay_payment_id: 'pay_1' });
  const result = await handleRazorpayPayment(settings, '19.99', user);
  expect(result).toEqual({ success: true, razorpay_payment_id: 'pay_1', message: 'Payment successful' });
  const prefill = { email: user.email, name: 'Aina', contact: user.phoneNumber };
  // The amount must be whole sen as text. 19.99 * 100 gives 1998.9999999999998, so this value also
  // shows that the product is rounded. The settings name no currency, which tests the default.
  expect(open).toHaveBeenCalledWith(expect.objectContaining({ amount: '1999', currency: 'MYR', prefill }));
});

// Only a description reaches the customer: the Error's own message '?' is replaced by the general
// text. The last case fails before the checkout opens, so it prepares nothing.
test.each([
  ['no payment', settings, () => open.mockResolvedValue({}), 'Payment failed - no payment Id received'],
  ['a reason', settings, () => open.mockRejectedValue({ description: 'Cancelled' }), 'Cancelled'],
  ['an error', settings, () => open.mockRejectedValue(new Error('?')), 'Payment failed'],
  ['no settings', {}, () => {}, 'Payment failed'],
])('a checkout that ends with %s has failed', async (_what, given, prepare, message) => {
  prepare();
  expect(await handleRazorpayPayment(given, '19.99', user)).toMatchObject({ success: false, message });
});
