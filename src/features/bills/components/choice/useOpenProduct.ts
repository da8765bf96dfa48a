import { useWhenInFront } from '@/core/utils/routes';
import { showToast } from '@/core/utils/showToast';
import { useOneRun } from '@/core/utils/useOneRun';
import { getProviderProductDetails, isAvailable } from '../../billsApi';
import type { BillingProduct, ProductSource } from '../../types';

type Texts = { title: string; failed: string; unavailable: string };

/** Asks for a provider's product, and goes on only if it can be bought now. */
export function useOpenProduct(texts: Texts) {
  const whenInFront = useWhenInFront();
  const { isRunning, run } = useOneRun();

  const open = (source: ProductSource, goOn: (product: BillingProduct & { source: ProductSource }) => void) =>
    run(async () => {
      const product = await getProviderProductDetails(source).catch(() => null);
      whenInFront(() => {
        if (!product) return showToast('error', texts.title, texts.failed);
        if (!isAvailable(product)) return showToast('error', texts.title, texts.unavailable);
        goOn({ ...product, source });
      });
    });

  return { isOpening: isRunning, open };
}
