import { useEffect, useState } from 'react';
import { failureText } from '@/core/api/failureText';
import { refreshWallet } from '@/core/api/refresh';
import { refreshFigures } from '@/core/api/refreshFigures';
import { useUserId } from '@/core/store/currentUser';
import type { User } from '@/core/store/records';
import { store } from '@/core/store/store';
import { isBottomSheetOpen } from '@/core/utils/bottomSheet';
import { useShared } from '@/core/utils/Shared';
import { showError } from '@/core/utils/showError';
import { askAboutPaid } from './components/payment/askAboutPaid';
import { type KeptPurchase, keptPurchases } from './components/payment/keptPurchases';
import type { Body, PurchaseKind, Purchases } from './components/payment/purchaseKinds';
import { reportError } from './components/payment/reportError';
import { returnDoubles } from './components/payment/returnDoubles';
import { complete } from './components/payment/sendPurchase';
import { finish, verify } from './components/payment/settlePurchases';
import { tellBought } from './components/payment/tellBought';
import { tellRefund } from './components/payment/tellRefund';
import type { Ending, Sale, Sending } from './components/payment/types';
import { payer, whilePaying } from './payer';

type Shop<Purchase extends Body> = Sending<Purchase>['sale'] & Pick<Sale<Purchase>, 'onBought'>;

/** How to finish each kind of purchase when its checkout is not open. */
export type Shops = { [Kind in PurchaseKind]: Shop<Purchases[Kind]> };

const CONSEQUENCE = 'This orders it now. If that is no longer possible, your money comes back.';
const NOT_CONFIRMED = 'Your purchase could not be confirmed yet. Please try again later.';

/**
 * Asks about what was paid before this start and never made: not everybody opens the same checkout again. What was
 * made although its answer got lost is confirmed. Each comes once, while nothing else needs the customer.
 */
export function useUnfinishedPurchases(loadShops: () => Promise<Shops>, isHomeInFront: boolean): void {
  const userId = useUserId();
  const [left, setLeft] = useState<KeptPurchase[]>([]);
  const next = left.at(0);
  const isSheetOpen = useShared(isBottomSheetOpen);
  const isPaying = useShared(payer) !== null;
  const mayAsk = isHomeInFront && !isSheetOpen && !isPaying;

  useEffect(() => {
    keptPurchases.all(userId).then(setLeft, reportError);
  }, [userId]);

  useEffect(() => {
    if (!next || !mayAsk) return;
    let isCurrent = true;
    async function settle(found: KeptPurchase) {
      const paid = await findPaid(userId, found.id);
      const shops = paid && (await loadShops());
      if (!isCurrent) return;
      setLeft((all) => all.filter((other) => other !== found));
      if (shops) await settlePaid(shops, paid);
    }
    settle(next).catch(reportError);
    return () => {
      isCurrent = false;
    };
  }, [next, mayAsk, userId, loadShops]);
}

/** `madeAs` is the id of what was bought, if the backend has made it. */
type Paid = { kept: KeptPurchase; madeAs?: number };

/** Only if it is paid by card, Google Pay or Apple Pay. A checkout may have dealt with it since the start. */
async function findPaid(userId: number, wanted: number): Promise<Paid | undefined> {
  const kept = (await keptPurchases.all(userId)).find(({ id }) => id === wanted);
  if (!kept || kept.proof.key === null) return undefined;
  const { verdict, madeAs } = await verify(kept.proof.key);
  return verdict === 'paid' || verdict === 'made' ? { kept, madeAs } : undefined;
}

async function settlePaid(shops: Shops, { kept, madeAs }: Paid): Promise<void> {
  const { user } = store.getState().auth;
  if (!user) return;
  // The table has an entry of the right type for each kind.
  const sending = { sale: shops[kept.kind] as Shop<Body>, user };
  const paid = kept as KeptPurchase<Body>;
  if (madeAs !== undefined) {
    return whilePaying(user.id, async () => tell(sending, await complete(sending, paid, madeAs)));
  }
  const answer = await askAboutPaid({ ...kept, isCertain: true }, { note: CONSEQUENCE });
  if (answer !== 'finish') return;
  await whilePaying(user.id, async () => tell(sending, await finish(sending, paid)));
}

/** Ends when the customer has read the outcome: the next question must not cover it. */
async function tell(sending: { sale: Shop<Body>; user: User }, ending: Ending<Body>): Promise<void> {
  const { sale, user } = sending;
  refreshWallet(user.id);
  if (ending.end === 'bought') {
    const { kept: bought, id, refund } = ending;
    const read = tellBought(bought);
    if (refund) tellRefund(refund);
    await sale.onBought?.(bought.purchase, id);
    // The numbers of orders may have included it before.
    refreshFigures(user.id);
    await returnDoubles(sending, bought);
    return read;
  }
  if (ending.end === 'refunded') return tellRefund(ending.message);
  if (ending.end === 'refused' || ending.end === 'unanswered') {
    showError(failureText(ending.failure, NOT_CONFIRMED), { visibleFor: 5000 });
  }
}
