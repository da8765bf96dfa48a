import { act, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { hook } from '@/core/platform/sandboxHook';
import { setSettings } from '@/core/store/authSlice';
import type { UserSettings } from '@/core/store/records';
import { store } from '@/core/store/store';
import { PaymentMethodSelectionModal } from './PaymentMethodSelectionModal';

jest.mock('@/core/ui/Picture', () => ({ Picture: () => null }));

const codes = ['COD', 'wallet', 'fpx', 'gp_ap'];
const paymentMethods = codes.map((code, pId) => ({ pId, code, name: code }));
const rows = () => screen.queryAllByRole('radio').map((row) => row.textContent);
const pick = jest.fn();
const close = jest.fn();

const open = () =>
  act(async () => {
    store.dispatch(setSettings({ paymentMethods } as UserSettings));
    render(
      <Provider store={store}>
        <PaymentMethodSelectionModal
          offer={{ kind: 'booking' }}
          visible
          onClose={close}
          onMethodSelected={pick}
          disabledMethods={['fpx']}
        />
      </Provider>,
    );
  });

test.each([
  [true, ['wallet', 'fpx', 'Google Pay']],
  [false, ['wallet', 'fpx']],
  ['fails' as const, ['wallet', 'fpx']],
])('with the phone\'s own payment "%s" it offers %s', async (platformPay, offered) => {
  hook.platformPay = platformPay;
  await open();
  expect(rows()).toEqual(offered);
});

test('an unavailable method is no choice', async () => {
  await open();
  fireEvent.click(screen.getByText('fpx'));
  expect(close).not.toHaveBeenCalled();
  fireEvent.click(screen.getByText('wallet'));
  expect([pick.mock.calls, close.mock.calls]).toEqual([[['wallet']], [[]]]);
});
