import { type Chat, pageAfter, withNewest, withOlder } from './chatPages';
import type { OrderChatMessage } from './types';

/** The backend's messages 1 to `total`, newest first, 20 a page. */
function page(number: number, total: number) {
  const ids = Array.from({ length: total }, (_, index) => total - index);
  return { records: ids.slice((number - 1) * 20, number * 20).map(stored), total, limit: 20 };
}

function stored(id: number): OrderChatMessage {
  return { id, message: `Message ${id}`, senderId: 1, dateAdded: '' };
}

const idsOf = (chat: Chat) => chat.messages.map(({ id }) => id);
const from = (newest: number, oldest: number) =>
  Array.from({ length: newest - oldest + 1 }, (_, index) => newest - index);
const onItsWay: OrderChatMessage = { ...stored(0), id: 'optimistic-1', isOptimistic: true };

function readTo(pages: number, total: number): Chat {
  let chat = withNewest(undefined, page(1, total));
  while (chat.read < pages * 20) chat = withOlder(chat, page(pageAfter(chat), total), pageAfter(chat));
  return chat;
}

test.each([
  ['two new messages come in front of all that is known', 2, from(102, 41)],
  ['more than a page of new ones leaves a gap, so the chat begins anew', 21, from(121, 102)],
])('%s', (_, added, ids) => {
  expect(idsOf(withNewest(readTo(3, 100), page(1, 100 + added)))).toEqual(ids);
});

test.each([0, 1, 19, 20, 45])('after %d new messages the older ones still follow without a gap', (added) => {
  let chat = readTo(2, 100);
  for (let total = 101; total <= 100 + added; total++) chat = withNewest(chat, page(1, total));
  while (chat.read < chat.total) chat = withOlder(chat, page(pageAfter(chat), chat.total), pageAfter(chat));
  expect(idsOf(chat)).toEqual(from(100 + added, 1));
});

test('older messages follow though nobody has told of the new ones', () => {
  let chat = withNewest(readTo(1, 50), page(1, 69));
  while (chat.read < chat.total) chat = withOlder(chat, page(pageAfter(chat), 74), pageAfter(chat));
  expect(idsOf(chat)).toEqual(from(69, 1));
});

test('a page that arrives after the chat has begun anew is left out', () => {
  expect(idsOf(withOlder(withNewest(readTo(3, 100), page(1, 130)), page(4, 130), 4))).toEqual(from(130, 111));
});

test('a message on its way stays in front until it has arrived; what only the device knew gives way to the stored one', () => {
  const chat = readTo(1, 30);
  const known = { ...chat, messages: [onItsWay, { ...stored(31), id: 'socket-1' }, ...chat.messages] };
  const next = withNewest(known, page(1, 31));
  expect(idsOf(next)).toEqual(['optimistic-1', ...from(31, 11)]);
  expect(next.messages[2]).toBe(chat.messages[0]);
  const [newest, ...others] = page(1, 32).records;
  const arrived = { ...newest, message: onItsWay.message };
  expect(idsOf(withNewest(next, { ...page(1, 32), records: [arrived, ...others] }))).toEqual(from(32, 11));
});

test('once some message has changed, none of the known ones counts', () => {
  expect(idsOf(withNewest({ ...readTo(3, 100), isOutdated: true }, page(1, 100)))).toEqual(from(100, 81));
});
