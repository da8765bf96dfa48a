import { translate } from '@/core/i18n/translate';
import { joinSentences } from '@/core/utils/words';
import type { KeptPurchase } from '../earlier/keptPurchases';
import { rulesOf } from '../purchaseKinds';

/** For a payment at a bank that has led to nothing so far. */
export function missingText({ kind, subject: { words }, proof }: KeptPurchase): string {
  const { place } = rulesOf(kind);
  const isPending = proof.key === null && proof.isPending;
  if (!isPending) return translate(`payments.missing.${place}`, { words });
  // The bank may have approved it since, and the money be in the wallet.
  return joinSentences(
    translate('payments.missing.pending', { words }),
    translate(`payments.bought.seeMore.${place}`),
  );
}
