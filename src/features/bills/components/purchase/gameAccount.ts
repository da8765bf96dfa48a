import type { BillingProductInfo, GameAccountField } from '../../types';

/** What identifies a player. Most games have just an id. */
export const fieldsOf = ({ fields }: BillingProductInfo): GameAccountField[] =>
  fields?.length ? fields : [{ name: 'userid', type: 'string' }];

const LABELS: Record<string, string | undefined> = { userid: 'Player ID', zoneid: 'Zone ID' };

export const fieldLabel = (name: string) => LABELS[name] ?? name.replace('id', ' ID');

/** The account as the provider wants it: "userid=123&zoneid=45". */
export const accountQuery = (fields: GameAccountField[], account: Record<string, string>) =>
  fields.map(({ name }) => `${name}=${encodeURIComponent(account[name] ?? '')}`).join('&');
