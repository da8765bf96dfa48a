import type { Screens } from '@/core/utils/routes';

export type MarketplaceRoutes = {
  MarketplaceBottom: { screen?: string } | undefined;
  MarketplaceProductDetail: { product: unknown };
  MarketplaceCategoryProducts: { categoryId: string; categoryName: string };
  MarketplaceWishlist: undefined;
  MarketplaceCheckout: {
    items: unknown[];
    subtotal: number;
    delivery: number;
    discount: number;
    total?: number;
  };
  MarketplaceOrderDetail: { order: unknown };
};

export const marketplaceScreens: Screens<MarketplaceRoutes> = {};
