import { hideSecrets } from './hideSecrets';
import type { TextStore } from './types';

function memory(texts: Record<string, string> = {}) {
  const store: TextStore = {
    get: async (key) => texts[key] ?? null,
    set: async (key, text) => {
      texts[key] = text;
    },
    remove: async (key) => {
      delete texts[key];
    },
  };
  return { texts, store };
}

const aina = JSON.stringify({ id: 7, name: 'Aina', 'auth-token': 'secret-a' });
const ben = JSON.stringify({ id: 8, name: 'Ben', 'auth-token': 'secret-b' });
const guest = JSON.stringify({ id: -1, name: 'Guest' });

test.each([
  ['token', '"secret-a"'],
  ['user', aina],
])(
  'the secret of "%s" never lies in plain storage, is put back on reading, and goes with the value',
  async (key, text) => {
    const plain = memory();
    const secure = memory();
    const store = hideSecrets(plain.store, secure.store);

    await store.set(key, text);
    expect(JSON.stringify(plain.texts)).not.toContain('secret-a');
    expect(await store.get(key)).toBe(text);

    await store.remove(key);
    expect([await store.get(key), plain.texts, secure.texts]).toEqual([null, {}, {}]);
  },
);

test('secrets that an earlier version left in plain storage move when they are read', async () => {
  const plain = memory({ token: '"secret-a"', user: aina });
  const secure = memory();
  const store = hideSecrets(plain.store, secure.store);

  expect([await store.get('token'), await store.get('user')]).toEqual(['"secret-a"', aina]);
  expect(JSON.stringify(plain.texts)).not.toContain('secret-a');
  expect([await store.get('token'), await store.get('user')]).toEqual(['"secret-a"', aina]);
});

test('a token that outlived an uninstall is not read', async () => {
  const secure = memory({ token: 'secret-a', 'user.auth-token': 'secret-a' });
  const store = hideSecrets(memory().store, secure.store);

  expect([await store.get('token'), await store.get('user')]).toEqual([null, null]);
});

test('each record keeps its own token, also when it is read while the next one is written', async () => {
  const store = hideSecrets(memory().store, memory().store);
  await store.set('user', aina);

  const [, duringWrite] = await Promise.all([store.set('user', ben), store.get('user')]);
  expect(duringWrite).toBe(ben);

  await store.set('user', guest);
  expect(await store.get('user')).toBe(guest);
});
