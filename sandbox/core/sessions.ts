import { randomBytes } from 'node:crypto';
import { GUEST_ID, type User } from '@/core/store/records';
import { getAccount } from './accounts';

type Session = { userId: number; isExpired: boolean };

const sessions = new Map<string, Session>();

/**
 * The app calls every guest -1. Here each has an id of its own below that, so that they do not see each
 * other's data.
 */
const guests = new Map<number, User>();

export function issueToken(userId: number): string {
  const token = randomBytes(24).toString('base64url');
  sessions.set(token, { userId, isExpired: false });
  return token;
}

/** Guests are recognised by the e-mail address that the app makes up. */
export function issueGuestToken(email: string): string {
  const known = [...guests.values()].find((guest) => guest.email === email);
  const guest = known ?? { id: GUEST_ID - guests.size - 1, email, name: 'Guest' };
  guests.set(guest.id, guest);
  return issueToken(guest.id);
}

export function isGuest(userId: number): boolean {
  return userId < 0;
}

/** The customer's newest valid token, or a new one. */
export function currentToken(userId: number): string {
  const valid = [...sessions].filter(([, session]) => session.userId === userId && !session.isExpired);
  return valid.at(-1)?.[0] ?? issueToken(userId);
}

/** The owner of a token, even of an expired one. */
export function ownerOfToken(token: string | undefined): number | undefined {
  return sessions.get(token ?? '')?.userId;
}

export function userOfToken(token: string | undefined): User | undefined {
  const session = sessions.get(token ?? '');
  if (!session || session.isExpired) return undefined;
  return guests.get(session.userId) ?? getAccount(session.userId).user;
}

export function expireTokens(userId: number): void {
  for (const session of sessions.values()) if (session.userId === userId) session.isExpired = true;
}

export function forgetTokens(userId: number): void {
  for (const [token, session] of sessions) if (session.userId === userId) sessions.delete(token);
}

/** The app sends ids as numbers or texts, and -1 for every guest. */
export function isSameUser(named: unknown, userId: number | undefined): boolean {
  if (userId === undefined) return false;
  return Number(named) === (isGuest(userId) ? GUEST_ID : userId);
}
