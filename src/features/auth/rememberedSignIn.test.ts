import { secureValue } from '@/core/platform/secureValue';
import { storage } from '@/core/platform/storage';
import { forgetPassword, forgetSignIn, readRememberedSignIn, rememberSignIn } from './rememberedSignIn';

const KEY = 'rememberedCredentials';
const aina = { email: 'aina@example.com', password: 'pass 12' };

afterEach(forgetSignIn);

test('the password lies apart from the record, and both are forgotten together', async () => {
  await rememberSignIn(aina);
  expect(localStorage.getItem(KEY)).toBe(String.raw`"{\"email\":\"aina@example.com\"}"`);
  expect(await readRememberedSignIn()).toEqual(aina);

  await forgetSignIn();
  expect([await readRememberedSignIn(), await secureValue.get(KEY)]).toEqual([null, null]);
});

test('the password of an old record moves to the secure storage', async () => {
  await storage.setValue(KEY, JSON.stringify(aina));
  expect(await readRememberedSignIn()).toEqual(aina);
  expect(localStorage.getItem(KEY)).not.toContain(aina.password);
  expect(await readRememberedSignIn()).toEqual(aina);
});

test('a new password leaves only the e-mail, also of an old record', async () => {
  await storage.setValue(KEY, JSON.stringify(aina));
  await forgetPassword();
  expect(await readRememberedSignIn()).toEqual({ email: aina.email, password: '' });
});
