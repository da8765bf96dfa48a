import { useWhenInFront } from '@/core/utils/routes';
import { showError } from '@/core/utils/showError';
import { useOneRun } from '@/core/utils/useOneRun';
import { getProviderProductDetails, isAvailable } from '../../billsApi';
import type { BillingProduct, ProductSource } from '../../types';

type Texts = { title?: string; failed: string; unavailable: string };

/** Asks for a provider's product, and goes on only if it can be bought now. */
export function useOpenProduct({ title, failed, unavailable }: Texts) {
  const whenInFront = useWhenInFront();
  const { isRunning, run } = useOneRun();

  const open = (source: ProductSource, goOn: (product: BillingProduct & { source: ProductSource }) => void) =>
    run(async () => {
      const product = await getProviderProductDetails(source).catch(() => null);
      whenInFront(() => {
        if (!product) return showError(failed, { title });
        if (!isAvailable(product)) return showError(unavailable, { title });
        goOn({ ...product, source });
      });
    });

  return { isOpening: isRunning, open };
}
