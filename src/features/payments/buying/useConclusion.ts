import { failureText } from '@/core/api/failureText';
import { Refusal } from '@/core/api/Refusal';
import { refreshWallet } from '@/core/api/refresh';
import { translate } from '@/core/i18n/translate';
import { PaymentNotOpened } from '@/core/platform/PaymentNotOpened';
import { store } from '@/core/store/store';
import { useOpenInsteadOf, useWhenInFront } from '@/core/utils/routes';
import { type ErrorToastOptions, showError } from '@/core/utils/showError';
import { hideToast, showToast } from '@/core/utils/showToast';
import { capitalize, joinSentences } from '@/core/utils/words';
import { noteAtBank } from '../bank/bankPurchases';
import { HOUR, hasSameDetails, isSameThing, type KeptPurchase, type Subject } from '../earlier/keptPurchases';
import { refundDoubles } from '../earlier/refundDoubles';
import type { AnyPurchase, PurchaseKind } from '../purchaseKinds';
import { askAboutPaid } from '../questions/askAboutPaid';
import { placeOf } from '../questions/placeOf';
import { boughtText, tellBought } from '../questions/tellBought';
import { tellCustomer } from '../questions/tellCustomer';
import { isTooLate } from '../Sale';
import { reportError } from './reportError';
import type { BoughtEnding, CheckoutPress, Ending, PaymentStep } from './types';
import { untilActive } from './untilActive';

/** A text, or a function that finds one for the failure. */
type Text = string | ((failure: unknown) => string);

/** Refusals without a message can have a text of their own. */
type Texts = Text | { refused: string; failed: Text };

/** What follows a payment. */
export type Consequences<Purchase extends AnyPurchase> = {
  /** Screens that close when the bank selection opens, unless they show another order. */
  closedAtBank?: (keyof ReactNavigation.RootParamList)[];
  texts: {
    /** For the checks before the payment. */
    preparation: Texts;
    /** For every step of the payment that has no text of its own. */
    payment: Texts;
    /** For a refusal of the purchase without a reason. */
    purchase: string;
    /** Stands above every refusal of the purchase. */
    purchaseTitle?: string;
  } & { [Step in Exclude<PaymentStep, 'preparation'>]?: Texts };
  /** Shows an error. By default a toast with the backend's own words, if it has refused with any. */
  tell?(failure: unknown, text: string, options?: ErrorToastOptions): void;
  /**
   * Only after the purchase that the customer has pressed for: for the success toast, and to empty the form. When it
   * `isOver` already, as a lost answer can be, an alert says so instead of the toast.
   */
  onPressedBought?(purchase: Purchase, id: number | undefined, isOver: boolean): void;
  /** After that, as soon as the checkout is in front: for navigation. */
  leave(purchase: Purchase, id: number | undefined): void;
  /**
   * Loads again whatever may have made the backend refuse the purchase, or shows that it was made. After "unanswered",
   * the error of a request could cover what the customer is still reading.
   */
  reload?(after: 'refunded' | 'refused' | 'unanswered'): void;
};

/**
 * Hours later, or with another one bought since, who presses for the same thing may want one more. Not if they have
 * just chosen to finish this one.
 */
const mayBeWantedAgain = ({ subject, startedAt, isBoughtAgain, isRetried }: KeptPurchase) =>
  !subject.isUnique && !isRetried && (isBoughtAgain || Date.now() - startedAt >= HOUR);

/** Whether the customer has changed something that came too late. Who has just finished it was told before. */
const isChangedSince = ({ subject, isRetried }: KeptPurchase, pressed: Subject) =>
  !isRetried && (!hasSameDetails(subject, pressed) || isPaidOtherwise(subject, pressed));

const isPaidOtherwise = ({ method }: Subject, pressed: Subject) =>
  method !== undefined && pressed.method !== undefined && method !== pressed.method;

/** Tells the customer how a payment has ended, and goes on from there. */
export function useConclusion<Purchase extends AnyPurchase>(consequences: Consequences<Purchase>) {
  const whenInFront = useWhenInFront();
  const openInsteadOf = useOpenInsteadOf();
  const { closedAtBank = [], texts, onPressedBought, leave, reload } = consequences;
  const { tell = (failure, text, options) => showError(failureText(failure, text), options) } = consequences;

  const tellNothingOrdered = () => whenInFront(() => showError(translate('payments.nothingOrdered')));

  /** `finish` sends a purchase again that is paid already. */
  async function conclude(
    press: CheckoutPress<Purchase>,
    ending: Ending<Purchase>,
    finish: (kept: KeptPurchase<Purchase>) => void,
  ): Promise<void> {
    // Whatever is told meanwhile would be gone when the customer comes back to the app.
    if (ending.end !== 'bought') await untilActive();
    const { words } = ('kept' in ending ? ending.kept : press).subject;
    // Over another page, the title says what it is about. That takes longer to read.
    const named: ErrorToastOptions = press.isInFront() ? {} : { title: capitalize(words), visibleFor: 4000 };
    switch (ending.end) {
      case 'stopped':
        return;
      case 'left':
        return tellNothingOrdered();
      case 'atBank':
        // The customer may have come back to the app by a notification.
        if (!press.isInFront()) return tellNothingOrdered();
        noteAtBank(ending, press);
        return openInsteadOf(closedAtBank, 'FpxBankSelection', ending.bankSelection);
      case 'nothingToPay':
        return showError(translate('payments.nothingToPay', { wallet: walletName() }), named);
      case 'maybePaid':
        return showError(translate('payments.unclear.payment'), { ...named, visibleFor: 6000 });
      case 'failed':
        // Whatever was refused has changed since it was loaded.
        if (ending.failure instanceof Refusal) reload?.('refused');
        return tellFailure(ending.failure, texts[ending.step] ?? texts.payment, named);
    }
    // The balance may have changed, even when the answer was lost.
    refreshWallet(press.user.id);
    if (ending.end === 'bought') return concludeBought(press, ending);
    if (ending.end === 'unanswered' && ending.kept.proof.key !== null) {
      const { kept } = ending;
      const question = { ...kept, isCertain: true, isTooLate: isTooLate(press.sale, kept.purchase) };
      if ((await askAboutPaid(question)) === 'finish') return finish(kept);
    }
    // Not before the answer: it may show that the purchase was made, and close the checkout.
    reload?.(ending.end);
    if (ending.end === 'refunded') return tellCustomer(ending.message, named.title);
    if (ending.end === 'refused') {
      return tell(ending.failure, texts.purchase, { title: texts.purchaseTitle, ...named });
    }
    reportError(ending.failure);
    if (ending.kept.proof.key === null) {
      const place = placeOf(ending.kept.kind);
      showError(translate('payments.unclear.purchase', { place }), { ...named, visibleFor: 6000 });
    }
  }

  async function concludeBought(
    press: CheckoutPress<Purchase>,
    ending: BoughtEnding<Purchase>,
  ): Promise<void> {
    const { kept, id, refund, isOver = false } = ending;
    // It may still say that nobody knows.
    hideToast();
    const noted = afterwards(kept, () => press.sale.onBought?.(kept.purchase, id));
    const isLate = !isOver && isTooLate(press.sale, kept.purchase, kept.startedAt);
    const late = isLate && tooLateText(kept.kind);
    const isSame = isSameThing(kept.subject, press.subject);
    if (isSame && !mayBeWantedAgain(kept)) {
      const isChanged = !isOver && isChangedSince(kept, press.subject);
      const changed = isChanged && translate('payments.bought.changedSince');
      if (isOver || refund || late || changed) tellBought(ending, late, changed);
      // Behind another screen nothing else may tell of it. The checkout's own toast replaces this one.
      else if (!press.isInFront()) showToast('success', 'Success', boughtText(ending), 4000);
      afterwards(kept, () => onPressedBought?.(kept.purchase, id, isOver));
      whenInFront(() => afterwards(kept, () => leave(kept.purchase, id)));
    } else {
      const remark = translate(isSame ? 'payments.bought.onlyIfAgain' : 'payments.bought.notThisPage');
      tellBought(ending, late, press.isInFront() && remark);
    }
    // Until the backend knows that an offer is taken, a second payment for it would buy it again.
    await noted;
    return refundDoubles(press, kept);
  }

  function tellFailure(failure: unknown, wording: Texts, named?: ErrorToastOptions) {
    reportError(failure);
    if (failure instanceof PaymentNotOpened) {
      return tell(failure, failure.message, { ...named, visibleFor: 6000 });
    }
    const isSplit = typeof wording === 'object';
    const text = isSplit ? wording[failure instanceof Refusal ? 'refused' : 'failed'] : wording;
    tell(failure, typeof text === 'function' ? text(failure) : text, named);
  }

  /** An error after the purchase must not look as if nothing was bought. */
  async function afterwards({ kind }: KeptPurchase<Purchase>, step: () => void | Promise<void>) {
    try {
      await step();
    } catch (error) {
      reportError(error);
      const place = placeOf(kind);
      showError(translate('payments.bought.failedAfterwards', { place }), { visibleFor: 4000 });
    }
  }

  return { conclude, tellUnprepared: (failure: unknown) => tellFailure(failure, texts.preparation) };
}

const tooLateText = (kind: PurchaseKind) =>
  joinSentences(translate('payments.tooLate'), kind === 'booking' && translate('payments.canCancelVisit'));

const walletName = () =>
  store.getState().auth.settings?.paymentMethods?.find(({ code }) => code === 'wallet')?.name ?? 'VuzezuZed';
