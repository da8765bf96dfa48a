/*
 * Presses the button of a rendered top-up checkout and checks what the customer reads, what is
 * logged and when `leave` runs. `buy` does the rendering, the press and the payment, with the
 * steps that a test hands in. The signed-in customer is in the app's own store and toasts are read
 * from `currentToast`, while the log, the platform payments and the payments API are mocked.
 * `focus` decides whether the checkout counts as being in front.
 */
import { act, renderHook, waitFor } from '@testing-library/react';
import { createElement, type ReactNode } from 'react';
import { Provider } from 'react-redux';
import { apiEndpoints } from '@/core/api/endpoints';
import { logException } from '@/core/api/logException';
import { PaymentNotOpened } from '@/core/platform/PaymentNotOpened';
import { confirmPlatformPay } from '@/core/platform/payments';
import { setUser } from '@/core/store/authSlice';
import { store } from '@/core/store/store';
import { currentToast, showToast } from '@/core/utils/showToast';
import { createIntent } from './buying/paymentsApi';
import { type Pay, usePayment } from './usePayment';

jest.mock('@/core/api/logException');
jest.mock('@/core/platform/payments');
jest.mock('./buying/paymentsApi');

const focus = { isInFront: true, return: () => {} };
// Jest moves this call above the constants, so the factory may read `focus` only inside functions
// that run later.
jest.mock('@/core/utils/routes', () => ({
  useOpenInsteadOf: () => jest.fn(),
  useAppNavigation: () => ({ isFocused: () => focus.isInFront }),
  useWhenInFront: () => (goOn: () => void) => {
    if (focus.isInFront) goOn();
    else focus.return = goOn;
  },
}));

type Topup = { body: { amount: number; paymentMethod: string } };
const purchase = { body: { amount: 5 } };

async function buy(
  { onBought, ...steps }: { onBought?: () => void; leave?: () => void },
  prepare: Parameters<Pay<Topup>>[0] = async () => ({
    method: 'wallet',
    purchase,
    confirmPrice: async () => 5,
  }),
) {
  const checkout = () =>
    usePayment({
      sale: {
        kind: 'topup',
        request: async (_topup: Topup) => ({ status: 'OK', data: null }),
        search: { list: async () => [] },
        onBought,
      },
      labels: { applePay: '', bank: '' },
      texts: { preparation: 'Not prepared', payment: '', purchase: '' },
      // Stands before `...steps`, so that a test's own `leave` replaces it.
      leave: () => {},
      ...steps,
    });
  const { result } = renderHook(checkout, {
    wrapper: ({ children }: { children: ReactNode }) => createElement(Provider, { store, children }),
  });
  // The callback returns the promise of `pay`, which `press` passes on, so `act` lasts until the
  // payment has run.
  await act(() => result.current.press({ id: 5, words: 'your top-up' }, (pay) => pay(prepare)));
}

const toast = (text2: RegExp) => waitFor(() => expect(currentToast.get()?.text2).toMatch(text2));

beforeEach(() => {
  // Clears recorded calls but keeps return values that were set, such as that of `createIntent`.
  jest.clearAllMocks();
  focus.isInFront = true;
  // Without a user in the store, `press` returns before it asks or pays anything.
  store.dispatch(setUser({ id: 7, email: 'aina@example.com', name: 'Aina' }));
});

test('an error before the payment is told and reported', async () => {
  await buy({}, async () => {
    throw new TypeError('x is undefined');
  });
  await toast(/^Not prepared$/);
  // The error's own message goes to the log, while the customer reads the `preparation` text.
  expect(logException).toHaveBeenCalledWith('x is undefined', expect.anything());
});

test('when the phone does not open its payment sheet, the customer hears what to do', async () => {
  jest.mocked(createIntent).mockResolvedValue({ paymentIntent: 'secret', paymentIntentId: 'pi_1' });
  jest.mocked(confirmPlatformPay).mockRejectedValue(new PaymentNotOpened('Please pay by cash.'));
  jest.spyOn(apiEndpoints.order, 'checkIsPaymentVerified').mockResolvedValue({ isVerified: false });
  await buy({}, async () => ({ method: 'gp_ap', purchase, confirmPrice: async () => 5 }));
  await toast(/^Please pay by cash.$/);
});

test('an error after the purchase does not look like a failed one, and the customer goes on', async () => {
  const leave = jest.fn();
  await buy({
    leave,
    onBought() {
      throw new TypeError('y is undefined');
    },
  });
  await waitFor(() => expect(leave).toHaveBeenCalled());
  await toast(/^Your purchase was made/);
  expect(logException).toHaveBeenCalledWith('y is undefined', expect.anything());
});

test('a purchase takes away what its last try has said', async () => {
  showToast('error', 'Error', 'Nobody knows yet.');
  // Proves that a toast was there. Otherwise the null at the end could mean that none was ever
  // shown.
  await toast(/^Nobody knows yet.$/);
  await buy({});
  await waitFor(() => expect(currentToast.get()).toBeNull());
});

test('what follows a purchase waits until the customer is back at the checkout', async () => {
  const onBought = jest.fn(() => {
    // Acts as if `onBought` had opened another screen: from here on `useWhenInFront` keeps its
    // callback in `focus.return` and does not run it.
    focus.isInFront = false;
  });
  const leave = jest.fn();
  await buy({ onBought, leave });
  await waitFor(() => expect(onBought).toHaveBeenCalled());
  expect(leave).not.toHaveBeenCalled();
  focus.return();
  expect(leave).toHaveBeenCalledTimes(1);
});
