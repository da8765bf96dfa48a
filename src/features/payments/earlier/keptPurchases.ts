import { makeQueue } from '@/core/platform/makeQueue';
import { purchasesKey, storage } from '@/core/platform/storage';
import type { MapPoint } from '@/core/platform/types';
import { isSamePlace } from '@/core/utils/points';
import { safeParse } from '@/core/utils/safeParse';
import { type AnyPurchase, type PurchaseKind, rulesOf } from '../purchaseKinds';

/** What the customer wants to buy. */
export type Subject = {
  /** The same thing has the same `id`, whatever the method, tip or points. */
  id: unknown;
  /** Places that belong to it too. A phone's position is a bit different each time. */
  places?: MapPoint[];
  /** Completes "You have already paid RM 12.30 for …". Names the place and time too, if there are any. */
  words: string;
  /** For what can be bought only once, such as a cart. */
  isUnique?: boolean;
  /**
   * What else the customer has chosen. It may differ for the same thing, but who changes it after a lost answer is
   * told that the purchase was made without that.
   */
  details?: unknown;
  /** Belongs to the details. It may be found only after the press, so it counts only when both have one. */
  address?: string;
  /** How it is to be paid, if that is chosen before the press. Who changes it after a lost answer is told too. */
  method?: string;
};

/** A purchase without a final answer from the backend. */
export type KeptPurchase<Purchase = AnyPurchase> = {
  id: number;
  /** In milliseconds. */
  startedAt: number;
  kind: PurchaseKind;
  subject: Subject;
  amount: number;
  purchase: Purchase;
  /** Whether the customer has bought the same thing since, so that this would be another one. */
  isBoughtAgain?: boolean;
  /** Whether the customer has read that nothing came of their payment at a bank so far. */
  isKnownMissing?: boolean;
  /** Whether the customer has just tried to finish it. This is not stored. */
  isRetried?: boolean;
  proof:
    | {
        /** The payment's key at the backend. */
        key: string;
        /** Whether the payment sheet has reported success. */
        isReported: boolean;
      }
    | {
        /** By cash, wallet or bank there is no key. A purchase that is missing here is the one. */
        key: null;
        boughtBefore: number[];
        /**
         * When it was sent, or the customer went to the bank with it or came back with an approval. Null before that:
         * then it can't have been made.
         */
        sentAt: number | null;
        /**
         * Whether the bank still waits for something, such as another person's approval. False once it has approved the
         * payment, and missing while it has not answered.
         */
        isPending?: boolean;
      };
};

export const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

/**
 * Without a key, a purchase whose answer got lost soon looks like the same thing bought again. What can be bought
 * only once does not, and who has paid at a bank must hear what became of it.
 */
function isOutdated({ proof, startedAt, subject, isKnownMissing }: KeptPurchase): boolean {
  if (proof.key !== null) return false;
  const mustBeTold = proof.isPending !== undefined && !isKnownMissing;
  return Date.now() - startedAt >= (subject.isUnique || mustBeTold ? 30 * DAY : DAY);
}

/** Whether the backend refuses a second one. Of anything else, two that arrive late are both made. */
export const isMadeOnce = ({ kind, subject }: KeptPurchase): boolean =>
  Boolean(subject.isUnique) && !rulesOf(kind).allowsDuplicates;

/** Whether a bank has the money for it. */
export const isApproved = ({ proof }: KeptPurchase): boolean =>
  proof.key === null && proof.isPending === false;

/** What was last read or written, by user. It holds while the device cannot be read. */
const known = new Map<number, KeptPurchase[]>();

async function read(userId: number): Promise<KeptPurchase[]> {
  const kept = await storage.getValue(purchasesKey(userId)).catch((error) => {
    // A text that is not JSON holds nothing. After any other error nobody knows what was paid.
    if (error instanceof SyntaxError) return null;
    if (!known.has(userId)) throw error;
    return known.get(userId);
  });
  const current = safeParse<KeptPurchase>(kept).filter((purchase) => !isOutdated(purchase));
  known.set(userId, current);
  return current;
}

async function write(userId: number, kept: KeptPurchase[]): Promise<void> {
  known.set(userId, kept);
  await storage.keepValue(purchasesKey(userId), kept);
}

/** Each change writes the whole list. */
const inTurn = makeQueue();

/** The unfinished purchases of each user, oldest first. They survive a restart wherever the device allows it. */
export const keptPurchases = {
  all(userId: number): Promise<KeptPurchase[]> {
    return inTurn(() => read(userId));
  },

  async of<Purchase>(userId: number, wanted: PurchaseKind): Promise<KeptPurchase<Purchase>[]> {
    const kept = await keptPurchases.all(userId);
    return kept.filter(({ kind }) => kind === wanted) as KeptPurchase<Purchase>[];
  },

  /** While the backend was asked about it, another page may have told the customer. */
  async has(userId: number, { id }: Pick<KeptPurchase, 'id'>): Promise<boolean> {
    return (await keptPurchases.all(userId)).some((kept) => kept.id === id);
  },

  change(userId: number, update: (kept: KeptPurchase[]) => KeptPurchase[]): Promise<void> {
    return inTurn(async () => write(userId, update(await read(userId))));
  },

  keep(userId: number, purchase: KeptPurchase): Promise<void> {
    return keptPurchases.change(userId, (kept) => [...kept.filter(({ id }) => id !== purchase.id), purchase]);
  },

  /** Once the customer has read that nothing came of it so far. */
  noteAsMissing(userId: number, { id }: Pick<KeptPurchase, 'id'>): Promise<void> {
    return keptPurchases.change(userId, (all) =>
      all.map((kept) => (kept.id === id ? { ...kept, isKnownMissing: true } : kept)),
    );
  },

  /** For a payment that the backend has got. If it is gone later, it was refunded. */
  noteAsPaid(userId: number, { id }: Pick<KeptPurchase, 'id'>): Promise<void> {
    return keptPurchases.change(userId, (all) =>
      all.map((kept) =>
        kept.id === id && kept.proof.key !== null
          ? { ...kept, proof: { ...kept.proof, isReported: true } }
          : kept,
      ),
    );
  },

  /** `madeAs` is the id of what the backend has made from it, so that no search takes that for another purchase. */
  forget(userId: number, purchase: KeptPurchase, madeAs?: number): Promise<void> {
    return keptPurchases.change(userId, (kept) =>
      kept
        .filter(({ id }) => id !== purchase.id)
        .map((other) =>
          madeAs !== undefined && other.proof.key === null && other.kind === purchase.kind
            ? { ...other, proof: { ...other.proof, boughtBefore: [...other.proof.boughtBefore, madeAs] } }
            : other,
        ),
    );
  },
};

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

const SAME_PLACE_METRES = 30;

type Identity = Pick<Subject, 'id' | 'places'>;

export function isSameThing(one: Identity, other: Identity): boolean {
  const [places, others] = [one.places ?? [], other.places ?? []];
  return (
    isSame(one.id, other.id) &&
    places.length === others.length &&
    places.every((place, index) => isSamePlace(place, others[index], SAME_PLACE_METRES))
  );
}

export const hasSameDetails = (one: Subject, other: Subject) =>
  isSame(one.details, other.details) && (!one.address || !other.address || one.address === other.address);
