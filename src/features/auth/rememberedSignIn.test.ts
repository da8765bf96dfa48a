/*
 * Checks how a remembered e-mail and password are written, read back and forgotten, looking for
 * the record in `localStorage` and for the password in `secureValue`. Old records are imitated by
 * storing both fields as one JSON text. The tests share these storages, so each one's leftovers
 * are removed after it.
 */
import { Refusal } from '@/core/api/Refusal';
import { secureValue } from '@/core/platform/secureValue';
import { storage } from '@/core/platform/storage';
import { forgetPasswordAfter, forgetSignIn, readRememberedSignIn, rememberSignIn } from './rememberedSignIn';

const KEY = 'rememberedCredentials';
const aina = { email: 'aina@example.com', password: 'pass 12' };

afterEach(() => forgetSignIn(aina.email));

test('the password lies apart from the record, and both are forgotten together', async () => {
  await rememberSignIn(aina);
  expect(localStorage.getItem(KEY)).toBe(String.raw`"{\"email\":\"aina@example.com\"}"`);
  expect(await readRememberedSignIn()).toEqual(aina);

  await forgetSignIn('ben@example.com');
  expect(await readRememberedSignIn()).toEqual(aina);
  await forgetSignIn(' Aina@example.com');
  expect([await readRememberedSignIn(), await secureValue.get(KEY)]).toEqual([null, null]);
});

test('the password of an old record moves to the secure storage', async () => {
  await storage.setValue(KEY, JSON.stringify(aina));
  expect(await readRememberedSignIn()).toEqual(aina);
  expect(localStorage.getItem(KEY)).not.toContain(aina.password);
  // The first read rewrote the record without its password, so this one has to fetch it from
  // `secureValue`.
  expect(await readRememberedSignIn()).toEqual(aina);
});

// The columns are the password change, the e-mail it was for and the password still remembered
// afterwards. Each change is a function, so that a rejected promise first exists inside its own
// test.
test.each([
  ['a new password', async () => {}, aina.email, ''],
  ["that of a phone number's account", async () => {}, undefined, ''],
  ["somebody else's", async () => {}, 'ben@example.com', aina.password],
  ['one whose answer got lost', () => Promise.reject(new Error('Network Error')), aina.email, ''],
  [
    'a refused one',
    () => Promise.reject(new Refusal({ status: 'ERROR', data: null })),
    aina.email,
    aina.password,
  ],
])('of an old record, %s leaves the e-mail and a password: %#', async (_case, change, email, password) => {
  await storage.setValue(KEY, JSON.stringify(aina));
  // The result is the outcome of `change` itself, so two of the rows reject here.
  await forgetPasswordAfter(change(), email).catch(() => {});
  expect(await readRememberedSignIn()).toEqual({ email: aina.email, password });
});
