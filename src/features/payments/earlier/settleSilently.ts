import { reportError } from '../buying/reportError';
import { complete } from '../buying/sendPurchase';
import type { Sending } from '../buying/types';
import type { AnyPurchase } from '../purchaseKinds';
import { keptPurchases } from './keptPurchases';
import type { Found } from './lookAt';

/** For what the customer need not hear of. An offer must still be marked as booked. */
export async function settleSilently<Purchase extends AnyPurchase>(
  sending: Sending<Purchase>,
  { kept, madeAs }: Found<Purchase>,
): Promise<void> {
  const { user, sale } = sending;
  if (madeAs === undefined) return keptPurchases.forget(user.id, kept);
  await complete(sending, kept, madeAs);
  try {
    await sale.onBought?.(kept.purchase, madeAs);
  } catch (error) {
    reportError(error);
  }
}
