/** @jest-environment node */
import { openTestClient } from './testClient';

let client: Awaited<ReturnType<typeof openTestClient>>;
beforeAll(async () => {
  client = await openTestClient();
});
afterAll(() => client.close());

test('a call acts for the user of its token only', async () => {
  const me = await client.newCustomer();
  const other = await client.newCustomer();
  const guest = { id: -1, email: 'guest@example.com', role: 'user' };
  const { token: guestToken } = await client.call('POST /settings/token/refreshToken', guest);
  const token = me['auth-token'];

  const cases: [string, object | undefined, string | undefined, number, string][] = [
    [`GET /customer/${me.id}`, undefined, token, 200, 'OK'],
    [`GET /customer/${other.id}`, undefined, token, 200, 'ERROR'],
    [`GET /customer/${other.id}?userId=${me.id}`, undefined, token, 200, 'ERROR'],
    [`GET /customer/${me.id}`, undefined, undefined, 401, 'ERROR'],
    ['POST /settings/userSettings', { userId: String(me.id) }, token, 200, 'OK'],
    ['POST /settings/userSettings', { userId: other.id }, token, 200, 'ERROR'],
    ['POST /settings/userSettings', { userId: -1 }, guestToken, 200, 'OK'],
    ['POST /customer/update', { id: other.id, name: 'Mine now' }, token, 200, 'ERROR'],
    ['POST /customer/update', { id: -1, lat: 1, lng: 2 }, guestToken, 200, 'OK'],
    ['DELETE /customer/delete', undefined, guestToken, 200, 'ERROR'],
    [
      'POST /customer/verifyOTPCode',
      { userId: other.id, phoneNumber: '+601', code: '1' },
      token,
      200,
      'ERROR',
    ],
    ['GET /restType/getAllRestType/20/1', undefined, undefined, 200, 'OK'],
  ];
  for (const [route, body, sentToken, httpStatus, status] of cases) {
    expect([route, await client.call(route, body, sentToken)]).toEqual([
      route,
      expect.objectContaining({ httpStatus, status }),
    ]);
  }
});

test('an expired token is renewed for its own user and ends with the account', async () => {
  const me = await client.newCustomer();
  const other = await client.newCustomer();
  const old = me['auth-token'];
  await client.command('POST /expire', { userId: me.id });
  const renew = (id: number) => client.call('POST /settings/token/refreshToken', { id, email: '' }, old);

  expect(await client.call(`GET /customer/${me.id}`, undefined, old)).toMatchObject({ httpStatus: 401 });
  expect(await renew(other.id)).toMatchObject({ httpStatus: 401 });
  const { token } = await renew(me.id);
  expect(await client.call(`GET /customer/${me.id}`, undefined, token)).toMatchObject({ status: 'OK' });
  await client.call('DELETE /customer/delete', undefined, token);
  expect(await renew(me.id)).toMatchObject({ httpStatus: 401 });
});

test('a one-time code works once, and once more for the reset that it was checked for', async () => {
  const { email } = await client.newCustomer({ password: 'old one' });
  const reset = (otpCode: string, password: string) =>
    client.call('POST /customer/resetPassword', { email, password, otpCode });
  const login = (password: string) => client.call('POST /customer/login', { email, password });

  await client.call('POST /customer/sendEmailOTPCode', { email });
  const { code } = await client.command<{ code: string }>(`GET /code?to=${email}`);
  const check = () => client.call('POST /customer/verifyOTPCode', { email, code });

  expect(await check()).toMatchObject({ status: 'OK', data: { isVerified: true } });
  expect(await check()).toMatchObject({ status: 'ERROR' });
  expect(await reset(code, 'new one')).toMatchObject({ status: 'OK' });
  expect(await reset(code, 'newer one')).toMatchObject({ status: 'ERROR' });
  expect(await login('old one')).toMatchObject({ status: 'ERROR' });
  expect(await login('new one')).toMatchObject({ status: 'OK' });
});

test('a social sign-in needs the identity token of that very account', async () => {
  const signIn = (socialId: string, socialToken: string) =>
    client.call('POST /customer/socialAuth', {
      socialPlatform: 'google',
      socialId,
      socialToken,
      email: null,
    });
  const { token } = await client.command<{ token: string }>('POST /identity', {
    platform: 'google',
    account: 'eve',
  });

  expect(await signIn('google-aina', token)).toMatchObject({ status: 'ERROR' });
  const first = await signIn('eve', token);
  const second = await signIn('eve', token);
  expect(first.status).toBe('OK');
  expect(second.data).toMatchObject({ id: (first.data as { id: number }).id });
});
