/*
 * Asks the backend again for the product that a purchase screen was opened with. An answer goes
 * into the route's params, from which the screen and this hook get their product. Before a
 * payment, `isUnchanged` also compares the answer with the product of the render in which it was
 * made, so a new fee or new options stop the purchase.
 */
import { useTranslate } from '@/core/i18n/useTranslate';
import { useAppNavigation, useWhenInFront } from '@/core/utils/routes';
import { showError } from '@/core/utils/showError';
import { useWhileShown } from '@/core/utils/useWhileShown';
import { newTotalText } from '@/features/payments/usePrice';
import { getProviderProductDetails, isAvailable } from '../../billsApi';
import type { ProductParams } from '../../routes';
import { totalOf } from '../../totalOf';
import type { BillingProduct } from '../../types';

/** Loads the product of a purchase screen anew: it may change while the screen is open. */
export function useNewestProduct({ source, info, convenienceFee }: ProductParams) {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const whenInFront = useWhenInFront();

  const show = useWhileShown((newest: BillingProduct) =>
    navigation.setParams({ info: newest.info, convenienceFee: newest.convenienceFee }),
  );

  async function load(): Promise<BillingProduct | null> {
    // On null the params keep the product they have.
    const newest = await getProviderProductDetails(source);
    if (newest) show(newest);
    return newest;
  }

  /** Whether it is still sold as the customer has confirmed it. If not, the customer is told. */
  async function isUnchanged(price: number): Promise<boolean> {
    // A failed request rejects here, while `reload` swallows the failure and leaves the old
    // product in place.
    const change = changeIn(await load(), price);
    if (change) whenInFront(() => showError(change, { visibleFor: 4000 }));
    return change === null;
  }

  function changeIn(newest: BillingProduct | null, price: number): string | null {
    if (!newest || !isAvailable(newest)) return t('providerUnavailable');
    const total = totalOf({ amount: price, convenienceFee: newest.convenienceFee });
    // With a price of 10 and a fee that rose from 0.50 to 1.00, the text is made for the new total
    // of 11.
    if (newest.convenienceFee !== convenienceFee) return newTotalText(total);
    // Compared as JSON, so a new order, text or converted amount counts as a change too.
    const hasSameOptions =
      JSON.stringify(newest.info.denomination_options) === JSON.stringify(info.denomination_options);
    return hasSameOptions ? null : 'The amounts to choose from have changed. Please choose again.';
  }

  return { isUnchanged, reload: () => load().catch(() => {}) };
}
