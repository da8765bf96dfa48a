import { HOUR, type KeptPurchase } from '../earlier/keptPurchases';

/** When Home or a checkout has dealt with a paid purchase, by its id. Until the next start. */
const askedAt = new Map<number, number>();

export const noteAsAsked = (id: number) => askedAt.set(id, Date.now());

export const wasAsked = ({ id }: Pick<KeptPurchase, 'id'>) => askedAt.has(id);

/**
 * Home leaves the customer in peace for an hour, and until the next start if they have bought the same again: then
 * the only answer would buy one more. A press on a checkout's button does not wait.
 */
export function wasAskedLately({ id, subject, isBoughtAgain }: KeptPurchase): boolean {
  const at = askedAt.get(id);
  if (at === undefined) return false;
  return (isBoughtAgain && !subject.isUnique) || Date.now() - at < HOUR;
}
