/*
 * Checks which purchase `lookAt` credits with what the backend has made, when several have lost
 * their answer and have no key to ask about. The search is a stub over a plain array, so the ids
 * are positions in it, and `compare` reports flat and hour separately for the best match to win.
 */
import type { Sale } from '../Sale';
import type { KeptPurchase, Subject } from './keptPurchases';
import { lookAt } from './lookAt';

type Visit = { body: { flat: string; hour: number } };

/**
 * `sentAt` is 0 and not null, because an unsent purchase is never searched for.
 */
const sentFor = (flat: string, hour: number, subject: Partial<Subject> = {}): KeptPurchase<Visit> => ({
  id: Math.random(),
  kind: 'food',
  startedAt: 0,
  subject: { id: flat, words: '', ...subject },
  amount: 60,
  purchase: { body: { flat, hour } },
  proof: { key: null, boughtBefore: [], sentAt: 0 },
});

/** The search takes every visit for every purchase, as when it does not know the place. */
const searchAmong = (made: Visit['body'][]): Sale<Visit>['search'] => ({
  list: async () => made.map((_, id) => id),
  compare: async (id, { body }) => [made[id].flat === body.flat, made[id].hour === body.hour],
});

const tries = [sentFor('7A', 15), sentFor('7B', 9), sentFor('7B', 12)];

// For flat 8 at 18 the matches are 0, 0 and 0, and a tie goes to the latest purchase. For 7-A at
// 15 they are 1, 0 and 0, so the hour alone decides.
test.each<[string, Visit['body'][], (number | undefined)[]]>([
  ['the first one', [{ flat: '7A', hour: 15 }], [0, undefined, undefined]],
  ['the first one, with its address in other words', [{ flat: '7-A', hour: 15 }], [0, undefined, undefined]],
  ['the second one', [{ flat: '7B', hour: 9 }], [undefined, 0, undefined]],
  ['one that is like none of them', [{ flat: '8', hour: 18 }], [undefined, undefined, 0]],
  [
    'all of them',
    [
      { flat: '7B', hour: 12 },
      { flat: '7B', hour: 9 },
      { flat: '7A', hour: 15 },
    ],
    [2, 1, 0],
  ],
])('of three purchases without an answer, the backend has made %s', async (_what, made, expected) => {
  const found = await lookAt({ search: searchAmong(made) }, tries);
  expect(found.map(({ madeAs }) => madeAs)).toEqual(expected);
});

test('while the backend cannot answer for an earlier purchase, its visit is not taken for the later one', async () => {
  // The visit shares its flat with the first purchase and its hour with the second. At one match
  // each the later would win, so it must stay unknown while the first list fails.
  const search = searchAmong([{ flat: '7A', hour: 9 }]);
  const list = jest.fn(search.list).mockRejectedValueOnce(new Error('Network Error'));
  const statesOf = async (open: KeptPurchase<Visit>[]) =>
    (await lookAt({ search: { ...search, list } }, open)).map(({ state }) => state);
  expect(await statesOf(tries.slice(0, 2))).toEqual(['unknown', 'unknown']);
  // A cart never is another one.
  list.mockRejectedValueOnce(new Error('Network Error'));
  const carts = ['cart 1', 'cart 2'].map((id) => sentFor(id, 9, { isUnique: true }));
  expect(await statesOf(carts)).toEqual(['unknown', 'made']);
});
