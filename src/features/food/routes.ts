/*
 * Declares the food screens and the parameters each accepts. Every screen's module is imported
 * through `lazyScreen`.
 */
import { lazyScreen } from '@/core/ui/lazyScreen';
import type { Screens } from '@/core/utils/routes';
import type { RestaurantSummary } from './types';

/**
 * `undefined` in a union lets a screen be opened without parameters.
 */
export type FoodRoutes = {
  Search: { restaurantId?: number } | undefined;
  ExploreRestaurants: undefined;
  PopularBrandsList: { restaurants?: (Partial<RestaurantSummary> & { id: number })[] } | undefined;
  FoodCategory: { categoryId?: number } | undefined;
};

/**
 * `lazyScreen` receives the component itself, so each `then` picks the named export from the
 * module.
 */
export const foodScreens: Screens<FoodRoutes> = {
  Search: lazyScreen(() => import('./Search').then((m) => m.Search)),
  ExploreRestaurants: lazyScreen(() => import('./Explore').then((m) => m.Explore)),
  PopularBrandsList: lazyScreen(() => import('./PopularBrandsList').then((m) => m.PopularBrandsList)),
  FoodCategory: lazyScreen(() => import('./FoodCategory').then((m) => m.FoodCategory)),
};
