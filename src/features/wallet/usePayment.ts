import { useRef } from 'react';
import { failureText } from '@/core/api/failureText';
import { useTranslate } from '@/core/i18n/useTranslate';
import { store, useAppSelector } from '@/core/store/store';
import { alertEmitter } from '@/core/utils/emitters';
import { useAppNavigation, useOpenInsteadOf } from '@/core/utils/routes';
import { Shared, useShared } from '@/core/utils/Shared';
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

/** One text for everything, or a separate one for refusals without a message. */
type FailureTexts = string | { failed: string; refused: string };

type Checkout<Purchase, Reply> = Sale<Purchase, Reply> & {
  /** Error texts, by the step that failed. */
  texts: Record<PaymentStep, FailureTexts>;
  /** Shows an error; by default as a toast. */
  tell?(failure: unknown, failed: string, refused: string): void;
  /** Called after a purchase, even when the customer has left the checkout: for caches and toasts. */
  onDone?(reply: Reply, purchase: Purchase): void;
  /** Called after a purchase only while the checkout is in front: for navigation. */
  leave?(reply: Reply, purchase: Purchase): void;
  /** Called when the payment did not lead to a purchase. */
  onFailure?(result: Exclude<PaymentResult<Purchase, Reply>, { end: 'done' | 'atBank' }>): void;
};

/**
 * The one way to pay in this app, for every purchase and payment method. Call `start` on the checkout's
 * button: it first asks about a payment that bought nothing yet. Then call `pay`. See the README.
 */
export function usePayment<Purchase, Reply>(checkout: Checkout<Purchase, Reply>) {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const openInsteadOf = useOpenInsteadOf();
  const user = useAppSelector(({ auth }) => auth.user);
  const isPaying = useShared(isRunning);
  const isAsking = useRef(false);
  const { kind, texts, onDone, leave, onFailure, tell = showFailure } = checkout;

  function showFailure(failure: unknown, failed: string, refused: string) {
    showToast('error', t('common.error'), failureText(failure, failed, refused));
  }

  async function start(goOn: () => void): Promise<void> {
    if (!user || isRunning.get() || isAsking.current) return;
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
    if (isRunning.get()) return;
    isRunning.set(true);
    const result = await work().finally(() => isRunning.set(false));
    // Another user may have signed in meanwhile.
    if (!result || !user || store.getState().auth.user?.id !== user.id) return;
    // The balance may have changed, even when the answer was lost.
    if (result.end !== 'atBank') refreshWallet(user.id);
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

/** Only one payment runs at a time in the whole app. Presses meanwhile are ignored. */
const isRunning = new Shared(false);
