import { useAppSelector } from '@/core/store/store';

/** Whether a product is in the wishlist. */
export const useIsWished = (productId: string) =>
  useAppSelector(({ marketplace }) => marketplace.wishlistIds.includes(productId));
