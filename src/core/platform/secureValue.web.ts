import type { TextStore } from './types';

/**
 * Texts are encrypted and kept in IndexedDB, beside a key that scripts can use but not read. Where the
 * browser offers no encryption (plain http other than localhost), they are kept until the page closes.
 */
type Sealed = { iv: Uint8Array<ArrayBuffer>; data: ArrayBuffer };

const KEY_NAME = '#key';

const inMemory = new Map<string, string>();

export const secureValue: TextStore = {
  async get(key) {
    if (!crypto.subtle) return inMemory.get(key) ?? null;
    const sealed = await inStore<Sealed | undefined>('readonly', (store) => store.get(key));
    if (!sealed) return null;
    const data = await crypto.subtle.decrypt({ name: 'AES-GCM', iv: sealed.iv }, await getKey(), sealed.data);
    return new TextDecoder().decode(data);
  },

  async set(key, text) {
    if (!crypto.subtle) {
      inMemory.set(key, text);
      return;
    }
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const plain = new TextEncoder().encode(text);
    const data = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, await getKey(), plain);
    await inStore('readwrite', (store) => store.put({ iv, data } satisfies Sealed, key));
  },

  async remove(key) {
    if (!crypto.subtle) inMemory.delete(key);
    else await inStore('readwrite', (store) => store.delete(key));
  },
};

let encryptionKey: Promise<CryptoKey> | undefined;

function getKey(): Promise<CryptoKey> {
  encryptionKey ??= findOrMakeKey().catch((error) => {
    encryptionKey = undefined;
    throw error;
  });
  return encryptionKey;
}

async function findOrMakeKey(): Promise<CryptoKey> {
  const find = () => inStore<CryptoKey | undefined>('readonly', (store) => store.get(KEY_NAME));
  const known = await find();
  if (known) return known;
  const made = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  // Another tab may have saved its key first: then `add` fails, and that one is used.
  return inStore('readwrite', (store) => store.add(made, KEY_NAME)).then(
    () => made,
    async (error) => {
      const theirs = await find();
      if (theirs) return theirs;
      throw error;
    },
  );
}

async function inStore<Result>(
  mode: IDBTransactionMode,
  work: (store: IDBObjectStore) => IDBRequest,
): Promise<Result> {
  const opening = indexedDB.open('secure');
  opening.onupgradeneeded = () => opening.result.createObjectStore('values');
  const database = await settled<IDBDatabase>(opening);
  try {
    return await settled<Result>(work(database.transaction('values', mode).objectStore('values')));
  } finally {
    database.close();
  }
}

function settled<Result>(request: IDBRequest): Promise<Result> {
  return new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}
