import { useEffect, useState, useSyncExternalStore } from 'react';
import { failureText } from '@/core/api/failureText';
import { refreshWallet } from '@/core/api/refresh';
import { refreshFigures } from '@/core/api/refreshFigures';
import { getAppState, onAppStateChange } from '@/core/platform/appState';
import { useShared } from '@/core/platform/Shared';
import { useUserId } from '@/core/store/currentUser';
import { store } from '@/core/store/store';
import { isBottomSheetOpen } from '@/core/utils/bottomSheet';
import { showError } from '@/core/utils/showError';
import { hideToast } from '@/core/utils/showToast';
import { reportError } from './buying/reportError';
import { complete } from './buying/sendPurchase';
import type { Ending, Sending } from './buying/types';
import { type KeptPurchase, keptPurchases } from './earlier/keptPurchases';
import { lookUp } from './earlier/lookUp';
import { returnDoubles } from './earlier/returnDoubles';
import { finish, isDouble, nextStep } from './earlier/settlePurchases';
import { payer, whilePaying } from './payer';
import type { AnyPurchase, PurchaseKind, Purchases } from './purchaseKinds';
import { askAboutPaid, noteAsAsked, wasAskedLately } from './questions/askAboutPaid';
import { tellBought } from './questions/tellBought';
import { tellRefund } from './questions/tellRefund';
import type { Sale } from './Sale';

/** Everything that the app sells. */
export type Sales = { [Kind in PurchaseKind]: Sale<Purchases[Kind], Kind> };

const HOME = 'Home';
const CONSEQUENCE = 'This orders it now. If that is no longer possible, your money comes back.';
const NOT_CONFIRMED = 'Your purchase could not be confirmed yet. Please try again later.';
const BOUGHT_AGAIN = 'You have bought this again since.';

/**
 * Whenever Home comes to the front: confirms what was made although its answer got lost, and asks about what was paid
 * and never made. Not everybody opens the same checkout again. One thing at a time, while nothing else needs the
 * customer. Returns whether a purchase is being finished.
 */
export function useUnfinishedPurchases(loadSales: () => Promise<Sales>, isHomeInFront: boolean): boolean {
  const userId = useUserId();
  const isActive = useSyncExternalStore(onAppStateChange, getAppState) === 'active';
  const isSheetOpen = useShared(isBottomSheetOpen);
  const running = useShared(payer);
  const [isTelling, setIsTelling] = useState(false);
  const isFree = isHomeInFront && isActive && !isSheetOpen && !running && !isTelling;

  useEffect(() => {
    if (!isFree) return;
    let isCurrent = true;
    async function look() {
      const news = await findNews(userId, loadSales);
      if (!news || !isCurrent) return;
      setIsTelling(true);
      await settle(news).finally(() => setIsTelling(false));
    }
    look().catch(reportError);
    return () => {
      isCurrent = false;
    };
  }, [isFree, userId, loadSales]);

  return running?.page === HOME;
}

/** `madeAs` is the id of what was bought. Without it, the purchase is only paid. */
type News = { sending: Sending<AnyPurchase>; kept: KeptPurchase; madeAs?: number };

/** The first purchase that was made, or else the first that is paid. */
async function findNews(userId: number, loadSales: () => Promise<Sales>): Promise<News | undefined> {
  const { user } = store.getState().auth;
  const open = await keptPurchases.all(userId);
  if (!user || open.length === 0) return undefined;
  const sales = await loadSales();
  let paid: News | undefined;
  for (const [index, kept] of open.entries()) {
    // The table has an entry of the right type for each kind.
    const sending = { sale: sales[kept.kind] as Sale<AnyPurchase>, user };
    const later = open.slice(index + 1).filter(({ kind }) => kind === kept.kind);
    const { verdict, madeAs } = await lookUp(sending.sale, kept, later).catch(() => UNKNOWN);
    if (madeAs !== undefined) return { sending, kept, madeAs };
    if (verdict === 'paid' && !wasAskedLately(kept.id)) paid ??= { sending, kept };
    const isOver = kept.proof.key !== null && nextStep(kept, verdict) === 'forget';
    if (isOver) await keptPurchases.forget(userId, kept);
  }
  return paid;
}

const UNKNOWN = { verdict: 'silent', madeAs: undefined } as const;

/** Ends when the customer has read the outcome: the next question must not cover it. */
async function settle({ sending, kept, madeAs }: News): Promise<void> {
  if (madeAs !== undefined) return tell(sending, await complete(sending, kept, madeAs));
  if (isDouble(kept)) {
    noteAsAsked(kept.id);
    return returnDoubles(sending, kept);
  }
  const answer = await askAboutPaid({ ...kept, isCertain: true }, { note: CONSEQUENCE });
  if (answer !== 'finish') return;
  const by = { userId: sending.user.id, page: HOME };
  await tell(sending, await whilePaying(by, () => finish(sending, kept)));
}

async function tell(sending: Sending<AnyPurchase>, ending: Ending<AnyPurchase>): Promise<void> {
  const { sale, user } = sending;
  refreshWallet(user.id);
  if (ending.end === 'bought') {
    const { kept: bought, id, refund } = ending;
    // It may still say that nobody knows.
    hideToast();
    const read = bought.isSeen ? null : tellBought(bought, bought.isBoughtAgain ? BOUGHT_AGAIN : undefined);
    if (refund) tellRefund(refund);
    await sale.onBought?.(bought.purchase, id);
    // The numbers of orders may have included it before.
    refreshFigures(user.id);
    await returnDoubles(sending, bought);
    await read;
    return;
  }
  if (ending.end === 'refunded') return tellRefund(ending.message);
  if (ending.end === 'refused' || ending.end === 'unanswered') {
    showError(failureText(ending.failure, NOT_CONFIRMED), { visibleFor: 5000 });
  }
}
