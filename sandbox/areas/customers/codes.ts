import { randomInt } from 'node:crypto';

const VALID_MS = 10 * 60_000;

type Code = { code: string; sentAt: number; isChecked: boolean };

const codes = new Map<string, Code>();

/** A new code replaces the last one. It is printed for those who try the app. */
export function sendCode(contact: string): void {
  const code = String(randomInt(10_000)).padStart(4, '0');
  codes.set(plainContact(contact), { code, sentAt: Date.now(), isChecked: false });
  console.log(`Code for ${contact}: ${code}`);
}

export function lastCode(contact: string): string | undefined {
  return codes.get(plainContact(contact))?.code;
}

/** For a password reset: the same code is needed once more to set the password. */
export function checkCode(contact: string, code: string): boolean {
  const sent = validCode(contact, code);
  if (!sent || sent.isChecked) return false;
  sent.isChecked = true;
  return true;
}

export function takeCode(contact: string, code: string, { mayBeChecked = false } = {}): boolean {
  const sent = validCode(contact, code);
  if (!sent || (sent.isChecked && !mayBeChecked)) return false;
  codes.delete(plainContact(contact));
  return true;
}

function validCode(contact: string, code: string): Code | undefined {
  const sent = codes.get(plainContact(contact));
  return sent?.code === code && Date.now() - sent.sentAt < VALID_MS ? sent : undefined;
}

/** Numbers may be typed with blanks and dashes. */
export function plainContact(contact: string): string {
  return contact.includes('@') ? contact.trim().toLowerCase() : contact.replace(/\D/g, '');
}
