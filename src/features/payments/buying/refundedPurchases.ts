import { isPaymentField, type PurchaseKind } from '../purchaseKinds';

type Refunded = {
  userId: number;
  kind: PurchaseKind;
  amount: number;
  purchase: string;
  /** Why the backend has refused it. */
  message: string;
};

type Attempt = { kind: PurchaseKind; amount: number; purchase: unknown };

/** The same purchase reads the same, however it is paid. */
const textOf = (purchase: unknown) =>
  JSON.stringify(purchase, (name, value) => (isPaymentField(name) ? undefined : value));

/** The latest first. */
let refunded: Refunded[] = [];

/**
 * What was paid, refused and refunded, so that nobody pays for the same refusal again unasked. It is noted until
 * another purchase of its kind is made, or the app closes.
 */
export const refundedPurchases = {
  note(userId: number, { kind, amount, purchase }: Attempt, message: string): void {
    refunded = [{ userId, kind, amount, purchase: textOf(purchase), message }, ...refunded];
  },

  find(userId: number, { kind, amount, purchase }: Attempt): Refunded | undefined {
    const text = textOf(purchase);
    return refunded.find(
      (other) =>
        other.userId === userId && other.kind === kind && other.amount === amount && other.purchase === text,
    );
  },

  forget(userId: number, kind: PurchaseKind): void {
    refunded = refunded.filter((other) => other.userId !== userId || other.kind !== kind);
  },
};
