import { waitFor } from '@testing-library/react';
import { api } from '@/core/api/client';
import { hook } from '@/core/platform/sandboxHook';
import { setUser } from '@/core/store/authSlice';
import { store } from '@/core/store/store';
import { registerAgain, registerDevice } from './registerDevice';

test('the backend gets a token as soon as notifications are allowed, and each new one once', async () => {
  const send = jest.spyOn(api, 'post').mockResolvedValue({ data: { status: 'OK' } });
  const tokens = () => send.mock.calls.map(([, body]) => (body as { deviceToken?: string }).deviceToken);
  store.dispatch(setUser({ id: 7, name: 'Aina', email: '' }));

  hook.permissions.notifications = 'blocked';
  await Promise.all([registerDevice(7), registerAgain()]);
  expect(tokens()).toEqual([undefined]);

  hook.permissions.notifications = 'granted';
  for (const token of ['first', 'first', 'second']) {
    hook.pushToken = token;
    await registerAgain();
  }
  expect(tokens()).toEqual([undefined, 'first', 'second']);
});

test('nobody waits for the answer to a user who has left, nor is a token sent for them', async () => {
  const send = jest
    .spyOn(api, 'post')
    .mockReset()
    .mockResolvedValue({ data: { status: 'OK' } })
    .mockReturnValueOnce(new Promise(() => {}));
  const users = () => send.mock.calls.map(([, body]) => (body as { id: number }).id);
  registerDevice(7);
  await waitFor(() => expect(users()).toEqual([7]), { timeout: 2000 });
  store.dispatch(setUser({ id: 8, name: 'Farid', email: '' }));
  const late = registerDevice(8);
  store.dispatch(setUser({ id: 9, name: 'Mei', email: '' }));
  await Promise.all([late, registerDevice(9)]);
  expect(users()).toEqual([7, 9]);
});
