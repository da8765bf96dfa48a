import { useState } from 'react';
import { showToast } from '@/core/utils/showToast';
import { getProviderProductDetails } from '../../billsApi';
import type { BillingProductDetails, BillingProductInfo } from '../../types';

type Sellable = BillingProductDetails & { info: BillingProductInfo };

type Texts = { title: string; failed: string; unavailable: string };

/** Asks for a provider's product, and goes on only if it can be bought now. */
export function useOpenProduct(texts: Texts) {
  const [isOpening, setIsOpening] = useState(false);

  async function open(
    provider: { isGameTopup: boolean; providerCode: string },
    goOn: (product: Sellable) => void,
  ) {
    setIsOpening(true);
    const product = await getProviderProductDetails(provider).catch(() => null);
    setIsOpening(false);
    if (!product?.info) return showToast('error', texts.title, texts.failed);
    if (product.info.status !== 'AVAILABLE') return showToast('error', texts.title, texts.unavailable);
    goOn({ ...product, info: product.info });
  }

  return { isOpening, open };
}
