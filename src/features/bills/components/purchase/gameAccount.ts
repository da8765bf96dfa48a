import { compact } from '@/core/utils/phoneNumber';
import type { BillingProductInfo, GameAccountField } from '../../types';

/** What identifies a player. Most games have just an id. */
export const fieldsOf = ({ fields }: BillingProductInfo): GameAccountField[] =>
  fields?.length ? fields : [{ name: 'userid', type: 'string' }];

const LABELS: Record<string, string | undefined> = { userid: 'Player ID', zoneid: 'Zone ID' };

export const fieldLabel = (name: string) => LABELS[name] ?? name.replace('id', ' ID');

/**
 * A copied player id may come in groups, and a number with the zone behind it, as in "123456789 (2345)". Other fields
 * can hold names, such as that of a region.
 */
export function readField({ name, type }: GameAccountField, text: string): string {
  const zone = name === 'zoneid' && /\((\d+)\)/.exec(compact(text));
  if (zone) return zone[1];
  if (type === 'number') return /\d+/.exec(compact(text))?.[0] ?? '';
  return name === 'userid' ? compact(text) : text;
}

/** The account as the provider wants it: "userid=123&zoneid=45". */
export const accountQuery = (fields: GameAccountField[], account: Record<string, string>) =>
  fields.map(({ name }) => `${name}=${encodeURIComponent(account[name] ?? '')}`).join('&');
