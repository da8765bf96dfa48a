import type { TextKey } from '@/core/i18n/useTranslate';
import type { RuvoTandleParcel } from '../../types';

export type GalleryImage = { key: string; category: TextKey; url: string };

/** All photos of an order that there are, the latest steps first. */
export function galleryOf(order: RuvoTandleParcel): GalleryImage[] {
  const { deliveredProofUrl, digitalWeightUrl, sizeProofUrl, arrivedProofUrl } = order;
  const images: [key: string, category: TextKey, url: string | null | undefined][] = [
    ['deliveredProof', 'ruvoTandle.details.imageDeliveredProof', deliveredProofUrl],
    ['weightProof', 'ruvoTandle.details.digitalSizeProof', digitalWeightUrl],
    ['sizeProof', 'ruvoTandle.details.digitalSizeProof', sizeProofUrl],
    ['arrivedProof', 'ruvoTandle.details.arrivalProofSection', arrivedProofUrl],
    ['orderDetail', ITEM, order.orderDetailUrl || order.orderDetailImageUrl],
    ['description', ITEM, order.productDescriptionUrl || order.receiptDetailImageUrl],
    ['productItem', ITEM, order.productItemUrl || order.productImageUrl],
  ];
  return images.flatMap(([key, category, url]) => (url ? [{ key, category, url }] : []));
}

const ITEM = 'ruvoTandle.details.itemDetailsSection';
