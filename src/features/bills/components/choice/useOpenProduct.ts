import { showToast } from '@/core/utils/showToast';
import { useOneRun } from '@/core/utils/useOneRun';
import { getProviderProductDetails } from '../../billsApi';
import type { BillingProductDetails, BillingProductInfo } from '../../types';

type Sellable = BillingProductDetails & { info: BillingProductInfo };

type Texts = { title: string; failed: string; unavailable: string };

/** Asks for a provider's product, and goes on only if it can be bought now. */
export function useOpenProduct(texts: Texts) {
  const { isRunning, run } = useOneRun();

  const open = (
    provider: { isGameTopup: boolean; providerCode: string },
    goOn: (product: Sellable) => void,
  ) =>
    run(async () => {
      const product = await getProviderProductDetails(provider).catch(() => null);
      if (!product?.info) return showToast('error', texts.title, texts.failed);
      if (product.info.status !== 'AVAILABLE') return showToast('error', texts.title, texts.unavailable);
      goOn({ ...product, info: product.info });
    });

  return { isOpening: isRunning, open };
}
