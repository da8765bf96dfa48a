/*
 * Fills a rider's chat, a provider's chat or both with 2000 messages of varying length, depending
 * on which ids are sent.
 */
import { command } from '../core/controlDoor';
import { messages as providerMessages } from './providerChats/providerChats';
import { messages as riderMessages } from './riderChats/riderChats';

const LENGTH = 2000;
const MINUTE_MS = 60_000;

type Chat = { userId: number; orderId?: number; providerId?: number };

/** For speed tests. */
command<Chat>('POST /longChat', ({ body: { userId, orderId, providerId } }) => {
  // Starts 2000 minutes back, so the times rise by a minute and the last message is dated now.
  const start = Date.now() - LENGTH * MINUTE_MS;
  for (let number = 1; number <= LENGTH; number++) {
    // Every third message comes from the other side.
    const isFromOther = number % 3 === 0;
    const row = {
      userId,
      message: `${number}. ${'On my way. '.repeat(1 + (number % 7))}`.trim(),
      dateAdded: new Date(start + number * MINUTE_MS).toISOString(),
    };
    if (orderId) riderMessages.add({ ...row, orderId, isFromRider: isFromOther });
    if (providerId) {
      const type = 'normal';
      providerMessages.add({ ...row, type, providerId, isFromProvider: isFromOther, isRead: true });
    }
  }
});
