import { isSignedIn, useUserId } from '@/core/store/currentUser';
import { store } from '@/core/store/store';
import { useAppNavigation } from '@/core/utils/routes';
import { useShared } from '@/core/utils/Shared';
import { askAboutPaid } from './components/payment/askAboutPaid';
import { askToRetry } from './components/payment/askToRetry';
import { type KeptPurchase, keptPurchases, type Subject } from './components/payment/keptPurchases';
import type { Body, PurchaseKind, Purchases } from './components/payment/purchaseKinds';
import { buy } from './components/payment/runPayment';
import { finish, settlePurchases } from './components/payment/settlePurchases';
import type { CheckoutPress, Ending, Payment, Sale } from './components/payment/types';
import { type Consequences, useConclusion } from './components/payment/useConclusion';
import { payer, whilePaying } from './payer';

type Checkout<Kind extends PurchaseKind, Purchase extends Purchases[Kind]> = { kind: Kind } & Sale<Purchase> &
  Consequences<Purchase>;

/** `prepare` resolves with null when there is nothing to buy after all. */
export type Pay<Purchase extends Body> = (prepare: () => Promise<Payment<Purchase> | null>) => Promise<void>;

/**
 * The one way to pay in this app, for every purchase and payment method. `press` belongs to the checkout's
 * button: it settles earlier payments first, and only then hands out `pay`. See the README.
 */
export function usePayment<Kind extends PurchaseKind, Purchase extends Purchases[Kind]>(
  checkout: Checkout<Kind, Purchase>,
) {
  const navigation = useAppNavigation();
  const isPaying = useShared(payer) === useUserId();
  const { conclude, tellUnprepared } = useConclusion(checkout);

  async function press(subject: Subject, goOn: (pay: Pay<Purchase>) => void): Promise<void> {
    const { user } = store.getState().auth;
    if (!user) return;
    const current: CheckoutPress<Purchase> = {
      sale: checkout,
      subject,
      user,
      isInFront: () => isSignedIn(user.id) && navigation.isFocused(),
    };

    /** While the customer thinks, the button does not wait. */
    async function ask<Answer>(question: () => Promise<Answer>): Promise<Answer> {
      payer.set(null);
      const answer = await question();
      payer.set(current.user.id);
      return answer;
    }
    const settle = (open: KeptPurchase<Purchase>[]) =>
      settlePurchases(current, open, (question) => ask(() => askAboutPaid(question, { canPayAgain: true })));
    const payFor = (prepare: Parameters<Pay<Purchase>>[0]) =>
      buy(current, prepare, (message) => ask(() => askToRetry(message)));

    try {
      const open = await keptPurchases.of<Purchase>(user.id, checkout.kind);
      if (payer.get() === user.id) return;
      if (open.length && !(await run(current, () => settle(open)))) return;
      if (!current.isInFront()) return;
      goOn(async (prepare) => void (await run(current, () => payFor(prepare))));
    } catch (error) {
      tellUnprepared(error);
    }
  }

  /** Ignores presses while a payment runs. Resolves with whether the customer may go on to pay. */
  async function run(
    current: CheckoutPress<Purchase>,
    work: () => Promise<Ending<Purchase> | null>,
  ): Promise<boolean> {
    const { user } = current;
    if (payer.get() === user.id) return false;
    let ending: Ending<Purchase> | null;
    try {
      ending = await whilePaying(user.id, work);
    } catch (error) {
      tellUnprepared(error);
      return false;
    }
    if (!ending) return true;
    const finishPaid = (kept: KeptPurchase<Purchase>) => run(current, () => finish(current, kept));
    if (isSignedIn(user.id)) await conclude(current, ending, finishPaid);
    return false;
  }

  return { isPaying, press };
}
