import { failureText } from '@/core/api/failureText';
import { Refusal } from '@/core/api/Refusal';
import { useTranslate } from '@/core/i18n/useTranslate';
import { store } from '@/core/store/store';
import { useAppNavigation, useOpenInsteadOf } from '@/core/utils/routes';
import { Shared, useShared } from '@/core/utils/Shared';
import { showToast } from '@/core/utils/showToast';
import { askAboutPaid } from './components/payment/askAboutPaid';
import { noteAtBank } from './components/payment/bankPurchases';
import { type KeptPurchase, keptPurchases, type Subject } from './components/payment/keptPurchases';
import type { PurchaseKind, Purchases } from './components/payment/purchaseKinds';
import { reportError } from './components/payment/reportError';
import {
  buy,
  type Ending,
  type Payment,
  type PaymentStep,
  type Press,
  type Sale,
  send,
} from './components/payment/runPayment';
import { type Question, refundDoubles, settlePurchases } from './components/payment/settlePurchases';
import { tellRefund } from './components/payment/tellRefund';
import { refreshWallet } from './walletApi';

/** One text for every failure, or a separate one for refusals without a message. */
type Text = string | { refused: string; failed: string };

type Checkout<Kind extends PurchaseKind, Purchase extends Purchases[Kind]> = Sale<Purchase> & {
  kind: Kind;
  /** Screens that close when the bank selection opens. */
  closedAtBank: (keyof ReactNavigation.RootParamList)[];
  texts: {
    /** For the checks before the payment. */
    preparation: Text;
    /** For every step of the payment that has no text of its own. */
    payment: Text;
    /** Without an answer, it may have been bought. */
    purchase: { refused: string; failed: string };
  } & { [Step in Exclude<PaymentStep, 'preparation'>]?: Text };
  /** Shows an error. By default a toast with the backend's own words, if it has refused with any. */
  tell?(failure: unknown, text: string): void;
  /** After every purchase, even when the customer has left the checkout: for caches and toasts. */
  onBought?(purchase: Purchase, id: number | undefined): void;
  /** After every purchase, as soon as the checkout is in front: for navigation. */
  leave(purchase: Purchase, id: number | undefined): void;
  /** Loads again whatever may have made the backend refuse the purchase. */
  reload?(): void;
};

/** `prepare` resolves with null when there is nothing to buy after all. */
export type Pay<Purchase extends { body: object }> = (
  prepare: () => Promise<Payment<Purchase> | null>,
) => Promise<void>;

/**
 * The one way to pay in this app, for every purchase and payment method. `press` belongs to the checkout's
 * button: it settles earlier payments first, and only then hands out `pay`. See the README.
 */
export function usePayment<Kind extends PurchaseKind, Purchase extends Purchases[Kind]>(
  checkout: Checkout<Kind, Purchase>,
) {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const openInsteadOf = useOpenInsteadOf();
  const isPaying = useShared(isRunning);
  const { kind, texts, tell = showFailure, onBought, leave, reload } = checkout;

  async function press(subject: Subject, goOn: (pay: Pay<Purchase>) => void): Promise<void> {
    const { user } = store.getState().auth;
    if (!user) return;
    const isSignedIn = () => store.getState().auth.user?.id === user.id;
    const isInFront = () => isSignedIn() && navigation.isFocused();
    const current = { sale: checkout, subject, user, isSignedIn, isInFront };

    const open = await keptPurchases.of<Purchase>(user.id, kind);
    if (isRunning.get()) return;
    const settled = open.length > 0 && (await run(() => settlePurchases(current, open, askAboutOpen)));
    if (settled) return conclude(current, settled);
    if (isInFront()) goOn(async (prepare) => conclude(current, await run(() => buy(current, prepare))));
  }

  /** One payment at a time: a press meanwhile does nothing. */
  async function run(work: () => Promise<Ending<Purchase> | null>): Promise<Ending<Purchase> | null> {
    if (isRunning.get()) return { end: 'left' };
    isRunning.set(true);
    try {
      return await work();
    } catch (error) {
      tellFailure(error, texts.preparation);
      return { end: 'left' };
    } finally {
      isRunning.set(false);
    }
  }

  async function askAboutOpen(question: Question) {
    // While the customer thinks, the button does not wait.
    isRunning.set(false);
    const answer = await askAboutPaid({ ...question, canPayAgain: true });
    isRunning.set(true);
    return answer;
  }

  async function conclude(current: Press<Purchase>, ending: Ending<Purchase> | null): Promise<void> {
    if (!ending || !current.isSignedIn()) return;
    switch (ending.end) {
      case 'left':
        return;
      case 'atBank':
        noteAtBank(ending, current);
        return openInsteadOf(checkout.closedAtBank, 'FpxBankSelection', ending.bankSelection);
      case 'nothingToPay':
        return showToast(
          'error',
          t('common.error'),
          `Nothing is left to pay. Please choose ${walletName()}.`,
        );
      case 'failed':
        return tellFailure(ending.failure, texts[ending.step] ?? texts.payment);
    }
    // The balance may have changed, even when the answer was lost.
    refreshWallet(current.user.id);
    if (ending.end === 'bought') return followUp(current, ending);
    reload?.();
    if (ending.end === 'refunded') tellRefund(ending.message);
    else if (ending.end === 'refused') tell(ending.failure, texts.purchase.refused);
    else if (ending.kept.proof.key === null) tellFailure(ending.failure, texts.purchase);
    else await offerToFinish(current, ending.kept);
  }

  async function followUp(
    current: Press<Purchase>,
    { kept, id, refund }: Extract<Ending<Purchase>, { end: 'bought' }>,
  ) {
    if (refund) tellRefund(refund);
    afterwards(() => onBought?.(kept.purchase, id));
    whenInFront(() => afterwards(() => leave(kept.purchase, id)));
    for (const message of await refundDoubles(current, kept)) tellRefund(message);
  }

  async function offerToFinish(current: Press<Purchase>, kept: KeptPurchase<Purchase>) {
    const { amount, subject } = kept;
    const question = { amount, words: subject.words, isCertain: true, canPayAgain: false };
    if ((await askAboutPaid(question)) === 'finish') {
      await conclude(current, await run(() => send(current, kept)));
    }
  }

  function whenInFront(goOn: () => void) {
    if (navigation.isFocused()) return goOn();
    const end = navigation.addListener('focus', () => {
      end();
      goOn();
    });
  }

  function afterwards(step: () => void) {
    try {
      step();
    } catch (error) {
      reportError(error);
      const text = 'Your purchase was made, but something went wrong afterwards. Please check your orders.';
      showToast('error', t('common.error'), text, 4000);
    }
  }

  function tellFailure(failure: unknown, text: Text) {
    reportError(failure);
    tell(failure, typeof text === 'string' ? text : text[failure instanceof Refusal ? 'refused' : 'failed']);
  }

  function showFailure(failure: unknown, text: string) {
    showToast('error', t('common.error'), failureText(failure, text));
  }

  return { isPaying, press };
}

/** Shared by all checkouts. */
const isRunning = new Shared(false);

const walletName = () =>
  store.getState().auth.settings?.paymentMethods.find(({ code }) => code === 'wallet')?.name ?? 'VuzezuZed';
