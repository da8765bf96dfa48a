import { useId } from 'react';
import { useShared } from '@/core/platform/Shared';
import { isSignedIn, useUserId } from '@/core/store/currentUser';
import { store } from '@/core/store/store';
import { useAppNavigation } from '@/core/utils/routes';
import { buy } from './buying/runPayment';
import type { CheckoutPress, Ending, Payment, Questions } from './buying/types';
import { type Consequences, useConclusion } from './buying/useConclusion';
import { isSameThing, type KeptPurchase, keptPurchases, type Subject } from './earlier/keptPurchases';
import { endMade, finish, settlePurchases } from './earlier/settlePurchases';
import { payer, whilePaying } from './payer';
import type { AnyPurchase, PurchaseKind, Purchases } from './purchaseKinds';
import { askAboutPaid } from './questions/askAboutPaid';
import { askToOrderAgain, askToPayAgain } from './questions/askToRepeat';
import type { Sale } from './Sale';

type Checkout<Kind extends PurchaseKind, Purchase extends Purchases[Kind]> = {
  sale: Sale<Purchase, Kind>;
} & Pick<CheckoutPress<Purchase>, 'labels'> &
  Consequences<Purchase>;

/** `prepare` resolves with null when there is nothing to buy after all. */
export type Pay<Purchase extends AnyPurchase> = (
  prepare: () => Promise<Payment<Purchase> | null>,
) => Promise<void>;

/**
 * The one way to pay in this app, for every purchase and payment method. `press` belongs to the checkout's
 * button: it settles earlier payments first, and only then hands out `pay`. See the README.
 */
export function usePayment<Kind extends PurchaseKind, Purchase extends Purchases[Kind]>(
  checkout: Checkout<Kind, Purchase>,
) {
  const { sale, labels } = checkout;
  const navigation = useAppNavigation();
  const userId = useUserId();
  const page = useId();
  const running = useShared(payer);
  const { conclude, tellUnprepared } = useConclusion(checkout);

  function pressFor(subject: Subject): CheckoutPress<Purchase> | null {
    const { user } = store.getState().auth;
    if (!user) return null;
    const isInFront = () => isSignedIn(user.id) && navigation.isFocused();
    return { sale, labels, subject, user, isInFront };
  }

  /** Resolves when everything has ended, if `goOn` returns what `pay` returns. */
  async function press(subject: Subject, goOn: (pay: Pay<Purchase>) => void | Promise<void>): Promise<void> {
    const current = pressFor(subject);
    if (!current) return;
    const { user } = current;
    const by = { userId: user.id, page };

    /** While the customer thinks, the button does not wait. */
    async function ask<Answer>(question: () => Promise<Answer>): Promise<Answer> {
      payer.set(null);
      const answer = await question();
      payer.set(by);
      return answer;
    }
    const questions: Questions = {
      aboutPaid: (question) => ask(() => askAboutPaid(question, { canPayAgain: true })),
      toOrderAgain: (late) => ask(() => askToOrderAgain(late, subject, sale.kind)),
      toPayAgain: (reason) => ask(() => askToPayAgain(reason)),
    };

    try {
      const open = await keptPurchases.of<Purchase>(user.id, sale.kind);
      if (payer.get()?.userId === user.id) return;
      if (open.length && !(await run(current, () => settlePurchases(current, questions)))) return;
      // Not awaited here: `run` tells of its own errors.
      return goOn(async (prepare) => void (await run(current, () => buy(current, prepare, questions))));
    } catch (error) {
      tellUnprepared(error);
    }
  }

  /**
   * For a page that shows by itself that `subject` was bought, as after a lost answer: what follows is the same as if
   * the customer had pressed once more. Without such a purchase it calls `leave`.
   */
  async function endBought(subject: Subject, leave: () => void): Promise<void> {
    const current = pressFor(subject);
    if (!current) return;
    const open = await keptPurchases.of<Purchase>(current.user.id, sale.kind);
    const same = open.filter((kept) => isSameThing(kept.subject, subject));
    if (same.length && !(await run(current, () => endMade(current, same)))) return;
    if (current.isInFront()) leave();
  }

  /** Ignores presses while a payment runs. Resolves with whether the customer may go on to pay. */
  async function run(
    current: CheckoutPress<Purchase>,
    work: () => Promise<Ending<Purchase> | null>,
  ): Promise<boolean> {
    const { user } = current;
    if (payer.get()?.userId === user.id) return false;
    let ending: Ending<Purchase> | null;
    try {
      ending = await whilePaying({ userId: user.id, page }, work);
    } catch (error) {
      tellUnprepared(error);
      return false;
    }
    if (!ending) return true;
    const finishPaid = (kept: KeptPurchase<Purchase>) => run(current, () => finish(current, kept));
    if (isSignedIn(user.id)) await conclude(current, ending, finishPaid);
    return false;
  }

  return {
    press,
    endBought,
    /** The button waits until every payment of the customer has ended, also one of another page. */
    isPaying: running?.userId === userId,
    /** Only the page that pays holds the customer. */
    canLeave: running?.page !== page,
  };
}
