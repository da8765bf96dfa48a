import { makeQueue } from '@/core/platform/makeQueue';
import { storage } from '@/core/platform/storage';
import { alertEmitter } from './emitters';

// Several messages may bring the same news, so this phone remembers what the customer knows. Each piece has the topic
// of its alert.

const KEY = 'confirmedNews';
const MOST = 100;

const inTurn = makeQueue();

const read = async () => (await storage.getValue<string[]>(KEY).catch(() => null)) ?? [];

export const isConfirmed = async (topic: string) => (await inTurn(read)).includes(topic);

/** For what the customer has read, or done themselves. */
export function confirmNews(topic: string): void {
  alertEmitter.emit('closeAlert', topic);
  inTurn(async () => storage.keepValue(KEY, [...new Set([...(await read()), topic])].slice(-MOST)));
}
