import { readFileSync } from 'node:fs';
import { AppState, NativeModules, View } from 'react-native';
import { act, create } from 'react-test-renderer';
import { noteTouch } from '@/core/platform/systemScreen';

const native = {
  getConstants: () => ({}),
  initialise: jest.fn(),
  isPlatformPaySupported: jest.fn(),
  confirmPlatformPay: jest.fn(),
};
Object.assign(NativeModules, { StripeSdk: native });
const { canPlatformPay, confirmPlatformPay, PaymentsProvider } =
  jest.requireActual<typeof import('@/core/platform/payments')>('@/core/platform/payments');

const ringgit = { countryCode: 'MY', currencyCode: 'MYR' } as const;
const googlePay = { kind: 'google', testEnv: true, merchantName: 'Zavito', ...ringgit } as const;
const applePay = { kind: 'apple', label: 'Order', amount: '5', asksForPhone: true, ...ringgit } as const;

const startWith = (publishableKey: string) =>
  act(async () => {
    create(
      <PaymentsProvider publishableKey={publishableKey} merchantId="merchant.zavito">
        <View />
      </PaymentsProvider>,
    );
  });

test('without a key nobody asks for Google Pay, which would close the app', async () => {
  native.isPlatformPaySupported.mockResolvedValue(true);
  await startWith('');
  expect(await canPlatformPay()).toBe(false);
  expect(native.isPlatformPaySupported).not.toHaveBeenCalled();
  await startWith('pk_1');
  expect(await canPlatformPay()).toBe(true);
});

test('Apple Pay is not opened without a card in the wallet', async () => {
  native.isPlatformPaySupported.mockResolvedValue(false);
  expect(await confirmPlatformPay('secret', applePay)).toMatchObject({ cancelled: false });
  expect(native.confirmPlatformPay).not.toHaveBeenCalled();
});

const isPaid = null;
const hasFailed = { cancelled: false, message: expect.any(String) };

const notOpened = expect.stringMatching(/^Apple Pay could not be opened/);

test.each([
  ['refuses to open Apple Pay', [], notOpened],
  ['refuses it while the customer looks at another app', ['inactive', 'background', 'active'], notOpened],
  ['opens Apple Pay after a touch', ['inactive', 'active'], isPaid],
])('an iPhone that %s', async (_what, appStates, expected) => {
  jest.useFakeTimers();
  const follow = jest.spyOn(AppState, 'addEventListener');
  native.isPlatformPaySupported.mockResolvedValue(true);
  let answer = (_: object) => {};
  native.confirmPlatformPay.mockReturnValue(new Promise((resolve) => (answer = resolve)));

  const payment = confirmPlatformPay('secret', applePay).catch(({ message }) => message);
  await jest.advanceTimersByTimeAsync(2000);
  noteTouch();
  for (const state of appStates) follow.mock.lastCall?.[1](state as 'active');
  await jest.advanceTimersByTimeAsync(10_000);
  answer({ paymentIntent: { status: 'Succeeded' } });
  expect(await payment).toEqual(expected);
  jest.useRealTimers();
});

test('when Apple Pay has never opened, the package refuses each later try in these words', async () => {
  const message = 'Apple Pay is already in progress';
  const source = readFileSync('node_modules/@stripe/stripe-react-native/ios/StripeSdkImpl.swift', 'utf8');
  expect(source.includes(`"${message}"`)).toBe(true);

  jest.useFakeTimers();
  native.confirmPlatformPay.mockResolvedValue({ error: { code: 'Failed', message } });
  await expect(confirmPlatformPay('secret', applePay)).rejects.toThrow('Apple Pay could not be opened');
  jest.useRealTimers();
});

test.each([
  [{ paymentIntent: { status: 'Succeeded' } }, isPaid],
  [{ paymentIntent: { status: 'Processing' } }, isPaid],
  [{ paymentIntent: { status: 'RequiresCapture' } }, isPaid],
  [{ paymentIntent: { status: 'RequiresPaymentMethod' } }, hasFailed],
  [{ paymentIntent: {} }, hasFailed],
  [{ error: { code: 'Failed', message: 'Refused' } }, hasFailed],
  [{ error: { code: 'Canceled', message: 'Closed' } }, { ...hasFailed, cancelled: true }],
])('a payment that ends with %j', async (answer, expected) => {
  native.confirmPlatformPay.mockResolvedValue(answer);
  expect(await confirmPlatformPay('secret', googlePay)).toEqual(expected);
});
