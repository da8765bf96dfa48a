/*
 * Declares the marketplace's screens, the parameters each accepts and how each is loaded. The
 * stack routes and the tabs have separate types, joined by `MarketplaceBottom`, whose `screen`
 * names the tab to show.
 */
import { lazyScreen } from '@/core/ui/lazyScreen';
import type { Screens } from '@/core/utils/routes';
import type { MarketplaceCheckoutParams, MarketplaceOrder, MarketplaceProduct } from './types';

/** A demonstration shop that works without the backend. No button of the app leads here yet. */
export type MarketplaceRoutes = {
  MarketplaceBottom: { screen?: keyof MarketplaceTabs } | undefined;
  /**
   * The whole product travels in the parameters, not its id. Both it and the parameters may be
   * absent, so the screen has to cope without a product.
   */
  MarketplaceProductDetail: { product?: MarketplaceProduct } | undefined;
  MarketplaceCategoryProducts: { categoryId?: string; categoryName?: string } | undefined;
  MarketplaceWishlist: undefined;
  /**
   * Partial, so the items and each amount can be missing independently of one another.
   */
  MarketplaceCheckout: Partial<MarketplaceCheckoutParams> | undefined;
  MarketplaceOrderDetail: { order?: MarketplaceOrder } | undefined;
};

/**
 * The keys are the values that `screen` of `MarketplaceBottom` and `useOpenTab` accept; renaming a
 * tab affects both. No tab takes parameters of its own.
 */
export type MarketplaceTabs = {
  MarketplaceHome: undefined;
  MarketplaceSearch: undefined;
  MarketplaceCart: undefined;
  MarketplaceOrders: undefined;
};

/**
 * Each `import()` sits inside a function, so a screen's module is requested when that function is
 * called, not when this table is read. The `then` picks the named export, which must match the
 * name in the module.
 */
export const marketplaceScreens: Screens<MarketplaceRoutes> = {
  MarketplaceBottom: lazyScreen(() =>
    import('./MarketplaceBottomTabNavigator').then((m) => m.MarketplaceBottomTabNavigator),
  ),
  MarketplaceProductDetail: lazyScreen(() =>
    import('./MarketplaceProductDetail').then((m) => m.MarketplaceProductDetail),
  ),
  MarketplaceCategoryProducts: lazyScreen(() =>
    import('./MarketplaceCategoryProducts').then((m) => m.MarketplaceCategoryProducts),
  ),
  MarketplaceWishlist: lazyScreen(() => import('./MarketplaceWishlist').then((m) => m.MarketplaceWishlist)),
  MarketplaceCheckout: lazyScreen(() => import('./MarketplaceCheckout').then((m) => m.MarketplaceCheckout)),
  MarketplaceOrderDetail: lazyScreen(() =>
    import('./MarketplaceOrderDetail').then((m) => m.MarketplaceOrderDetail),
  ),
};
