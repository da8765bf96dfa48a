import { useEffect, useState } from 'react';
import { failureText } from '@/core/api/failureText';
import { refreshWallet } from '@/core/api/refresh';
import { refreshUser } from '@/core/api/refreshUser';
import { translate } from '@/core/i18n/translate';
import { useShared } from '@/core/platform/Shared';
import { useIsActive } from '@/core/platform/useIsActive';
import { isSignedIn, useUserId } from '@/core/store/currentUser';
import { store } from '@/core/store/store';
import { isBottomSheetOpen } from '@/core/utils/bottomSheet';
import { showError } from '@/core/utils/showError';
import { hideToast } from '@/core/utils/showToast';
import { capitalize } from '@/core/utils/words';
import { reportError } from './buying/reportError';
import { complete } from './buying/sendPurchase';
import type { Ending, Sending } from './buying/types';
import { keptPurchases } from './earlier/keptPurchases';
import { type Found, lookAt } from './earlier/lookAt';
import { firstStep, missingTime, type Step } from './earlier/nextStep';
import { refundDoubles } from './earlier/refundDoubles';
import { finish } from './earlier/settlePurchases';
import { settleSilently } from './earlier/settleSilently';
import { payer, whilePaying } from './payer';
import { type AnyPurchase, type PurchaseKind, type Purchases, rulesOf } from './purchaseKinds';
import { askAboutPaid } from './questions/askAboutPaid';
import { noteAsAsked } from './questions/askedPurchases';
import { missingText } from './questions/missingText';
import { tellBought } from './questions/tellBought';
import { tellCustomer } from './questions/tellCustomer';
import { isTooLate, type Sale } from './Sale';

/** Everything that the app sells. */
export type Sales = { [Kind in PurchaseKind]: Sale<Purchases[Kind], Kind> };

const HOME = 'Home';
const LOOK_AGAIN_AFTER_MS = 30_000;

/**
 * Whenever Home comes to the front: confirms what was made although its answer got lost, and asks about what was paid
 * and never made. Not everybody opens the same checkout again. One thing at a time, while nothing else needs the
 * customer. Returns whether a purchase is being finished.
 */
export function useUnfinishedPurchases(loadSales: () => Promise<Sales>, isHomeInFront: boolean): boolean {
  const userId = useUserId();
  const isActive = useIsActive();
  const isSheetOpen = useShared(isBottomSheetOpen);
  const running = useShared(payer);
  const [isTelling, setIsTelling] = useState(false);
  const isFree = isHomeInFront && isActive && !isSheetOpen && !running && !isTelling;

  useEffect(() => {
    if (!isFree) return;
    let isCurrent = true;
    let timer: ReturnType<typeof setTimeout>;
    async function look() {
      const lookedAt = Date.now();
      try {
        const news = await findNews(userId, loadSales);
        if (!isCurrent) return;
        if (!news) {
          const wait = await untilMissing(userId, lookedAt);
          if (isCurrent && wait < Number.POSITIVE_INFINITY) timer = setTimeout(look, wait);
          return;
        }
        setIsTelling(true);
        await settle(news).finally(() => setIsTelling(false));
      } catch (failure) {
        reportError(failure);
        if (isCurrent) timer = setTimeout(look, LOOK_AGAIN_AFTER_MS);
      }
    }
    look();
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [isFree, userId, loadSales]);

  return running?.page === HOME;
}

/**
 * Milliseconds until something that was paid at a bank is late enough to be missed, if it was not at the last look.
 * Infinity if there is nothing.
 */
async function untilMissing(userId: number, lookedAt: number): Promise<number> {
  const open = await keptPurchases.all(userId);
  return Math.min(...open.map(missingTime).filter((time) => time > lookedAt)) - Date.now();
}

type News = Found & { step: Step; sending: Sending<AnyPurchase> };

/** The next thing that the customer needs to hear or decide. Rejects if there is none, but not all is known. */
async function findNews(userId: number, loadSales: () => Promise<Sales>): Promise<News | undefined> {
  const { user } = store.getState().auth;
  const open = await keptPurchases.all(userId);
  if (user?.id !== userId || open.length === 0) return undefined;
  const sales = await loadSales();
  const looks = Object.values(sales).map(async (ofKind) => {
    // The table has an entry of the right type for each kind.
    const sale = ofKind as Sale<AnyPurchase>;
    const found = await lookAt(
      sale,
      open.filter(({ kind }) => kind === sale.kind),
    );
    return found.map((one) => ({ ...one, sending: { sale, user } }));
  });
  const found = (await Promise.all(looks)).flat();
  const next = firstStep(found.sort((one, other) => one.kept.startedAt - other.kept.startedAt));
  if (!isSignedIn(userId)) return undefined;
  if (next && !(await keptPurchases.has(userId, next.kept))) return findNews(userId, loadSales);
  if (next?.step === 'forget') {
    await settleSilently(next.sending, next);
    refreshUser(userId);
    return findNews(userId, loadSales);
  }
  const unknown = found.find(({ state }) => state === 'unknown');
  if (!next && unknown) throw unknown.failure;
  return next;
}

/** Ends when the customer has read the outcome: the next question must not cover it. */
async function settle({ step, sending, kept, madeAs, state }: News): Promise<void> {
  const { sale, user } = sending;
  if (step === 'tell') {
    return tell(sending, await complete(sending, kept, madeAs, { isOver: state === 'over' }));
  }
  if (step === 'explain') {
    await tellCustomer(missingText(kept));
    return keptPurchases.noteAsMissing(user.id, kept);
  }
  if (step === 'refund') {
    noteAsAsked(kept.id);
    return refundDoubles(sending, kept);
  }
  const isOrder = rulesOf(kept.kind).place !== 'history';
  const answer = await askAboutPaid(
    { ...kept, isCertain: true, isTooLate: isTooLate(sale, kept.purchase) },
    { note: isOrder ? translate('payments.unfinished.consequence') : undefined },
  );
  if (answer !== 'finish') return;
  const by = { userId: user.id, page: HOME };
  await tell(sending, await whilePaying(by, () => finish(sending, kept)));
}

async function tell(sending: Sending<AnyPurchase>, ending: Ending<AnyPurchase>): Promise<void> {
  const { sale, user } = sending;
  refreshWallet(user.id);
  if (ending.end === 'bought') {
    const { kept: bought, id } = ending;
    // It may still say that nobody knows.
    hideToast();
    const read = tellBought(ending, bought.isBoughtAgain && translate('payments.bought.again'));
    await sale.onBought?.(bought.purchase, id);
    // The numbers of orders may have included it before.
    refreshUser(user.id);
    await refundDoubles(sending, bought);
    await read;
    return;
  }
  if (ending.end !== 'refunded' && ending.end !== 'refused' && ending.end !== 'unanswered') return;
  // The customer may have gone on to another checkout.
  const title = capitalize(ending.kept.subject.words);
  if (ending.end === 'refunded') return tellCustomer(ending.message, title);
  const text = failureText(ending.failure, translate('payments.unclear.finishing'));
  showError(text, { title, visibleFor: 5000 });
}
