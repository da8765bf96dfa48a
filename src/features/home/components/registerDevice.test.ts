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

test('nobody waits for the answer to a user who has left', async () => {
  const send = jest.spyOn(api, 'post').mockReturnValueOnce(new Promise(() => {}));
  registerDevice(7);
  store.dispatch(setUser({ id: 8, name: 'Farid', email: '' }));
  await registerDevice(8);
  expect(send.mock.lastCall?.[1]).toMatchObject({ id: 8 });
});
