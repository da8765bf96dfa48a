import { getMessagePreviewText, withSent } from './conversations';
import type { ChatMessageType, ServiceConversation } from './types';

test.each<[ChatMessageType | undefined, string, string]>([
  ['image', 'https://files.example/1.jpg', 'Photo'],
  ['link', 'https://www.google.com/maps?q=3.1,101.7', 'Location'],
  ['offer', '', 'Offer'],
  ['normal', '{"serviceId":5,"price":0}', 'Offer'],
  ['normal', '{"serviceId":0,"price":20}', '{"serviceId":0,"price":20}'],
  ['normal', '{"serviceId":5}', '{"serviceId":5}'],
  [undefined, 'null', 'null'],
  [undefined, 'Hello', 'Hello'],
])('%s %s is shown as %s', (type, message, preview) => {
  expect(getMessagePreviewText(type, message)).toBe(preview);
});

test('a message that was sent moves its conversation to the top of its own page', () => {
  const row = (providerId: number) => ({ providerId, message: 'Old', unreadCount: 2 }) as ServiceConversation;
  const page = (...records: ServiceConversation[]) => ({
    status: 'OK',
    data: { records, limit: 2, total: 4 },
  });
  const list = { pages: [page(row(1), row(2)), page(row(3), row(4))], pageParams: [1, 2] };
  const sent = { receiverId: 4, message: 'Hi', type: 'normal', dateAdded: '2026-12-21T11:30:00Z' } as const;
  expect(withSent(list, sent).pages).toEqual([
    page(row(1), row(2)),
    page({ ...row(4), message: 'Hi', type: 'normal', lastMessageTime: sent.dateAdded }, row(3)),
  ]);

  const answered = { pages: [page({ ...row(4), lastMessageTime: '2026-12-21T11:30:01Z' })], pageParams: [1] };
  expect(withSent(answered, sent)).toBe(answered);
});
