import { useRef, useSyncExternalStore } from 'react';
import { failureText } from '@/core/api/failureText';
import { useTranslate } from '@/core/i18n/useTranslate';
import { useAppSelector } from '@/core/store/store';
import { alertEmitter } from '@/core/utils/emitters';
import { useAppNavigation, useOpenInsteadOf } from '@/core/utils/routes';
import { showToast } from '@/core/utils/showToast';
import { askAboutUnfinished } from './components/askAboutUnfinished';
import {
  finishPurchase,
  type Payment,
  type PaymentResult,
  type PaymentStep,
  runPayment,
  type Sale,
} from './runPayment';
import { unfinishedPurchases } from './unfinishedPurchases';
import { refreshWallet } from './walletApi';

/** One text, or another one for what the backend refuses without a word. */
type FailureTexts = string | { failed: string; refused: string };

type Checkout<Purchase, Reply> = Sale<Purchase, Reply> & {
  /** What the user reads when nothing is bought, by the step at which it ended. */
  texts: Record<PaymentStep, FailureTexts>;
  /** Puts the text on screen; a toast by default. */
  tell?(failure: unknown, failed: string, refused: string): void;
  /** Follows a purchase, also when the customer has left the checkout: caches, toasts. */
  onDone?(reply: Reply, purchase: Purchase): void;
  /** Follows it only while the checkout is in front: going back, another stack. */
  leave?(reply: Reply, purchase: Purchase): void;
  /** Follows whatever else became of the payment. */
  onFailure?(result: Exclude<PaymentResult<Purchase, Reply>, { end: 'done' | 'atBank' }>): void;
};

/**
 * How a checkout takes money, whatever it sells and whatever the method. Its button calls `start`, which asks about
 * a payment that bought nothing yet. `pay` then runs the payment.
 */
export function usePayment<Purchase, Reply>(checkout: Checkout<Purchase, Reply>) {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const openInsteadOf = useOpenInsteadOf();
  const user = useAppSelector(({ auth }) => auth.user);
  const isPaying = useSyncExternalStore(onRunChange, () => isRunning);
  const isAsking = useRef(false);
  const { kind, texts, onDone, leave, onFailure, tell = showFailure } = checkout;

  function showFailure(failure: unknown, failed: string, refused: string) {
    showToast('error', t('common.error'), failureText(failure, failed, refused));
  }

  async function start(goOn: () => void): Promise<void> {
    if (!user || isRunning || isAsking.current) return;
    isAsking.current = true;
    const unfinished = await unfinishedPurchases.find<Purchase>(user.id, kind);
    isAsking.current = false;
    if (!unfinished) return goOn();
    askAboutUnfinished(unfinished.amount, {
      onFinish: () => run(() => finishPurchase(checkout, user, unfinished)),
      async onPayAgain() {
        await unfinishedPurchases.forget(user.id, kind);
        goOn();
      },
    });
  }

  async function pay(prepare: () => Promise<Payment<Purchase> | null>): Promise<void> {
    if (user) await run(() => runPayment(checkout, user, prepare));
  }

  async function run(work: () => Promise<PaymentResult<Purchase, Reply> | null>): Promise<void> {
    if (isRunning) return;
    setRunning(true);
    const result = await work().finally(() => setRunning(false));
    if (!result) return;
    // Money may have left the wallet or come back into it, also when the answer got lost.
    if (user && result.end !== 'atBank') refreshWallet(user.id);
    settle(result);
  }

  function settle(result: PaymentResult<Purchase, Reply>) {
    if (result.end === 'done') {
      onDone?.(result.reply, result.purchase);
      if (navigation.isFocused()) leave?.(result.reply, result.purchase);
      return;
    }
    if (result.end === 'atBank') {
      if (navigation.isFocused())
        openInsteadOf(result.droppedRoutes, 'FpxBankSelection', result.bankSelection);
      return;
    }
    if (result.end === 'refunded') {
      alertEmitter.emit('showAlert', { type: 'error', title: 'ZAVITO', message: result.message });
    } else {
      const text = texts[result.step];
      const { failed, refused } = typeof text === 'string' ? { failed: text, refused: text } : text;
      tell(result.failure, failed, refused);
    }
    onFailure?.(result);
  }

  return { isPaying, start, pay };
}

/** One payment at a time in the whole app: what is pressed meanwhile does nothing. */
let isRunning = false;
const watchers = new Set<() => void>();

function setRunning(next: boolean): void {
  isRunning = next;
  for (const watcher of watchers) watcher();
}

function onRunChange(watcher: () => void): () => void {
  watchers.add(watcher);
  return () => watchers.delete(watcher);
}
