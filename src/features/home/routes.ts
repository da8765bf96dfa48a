import type { Screens } from '@/core/utils/routes';

export type HomeRoutes = {
  FoodBottom: { screen?: string } | undefined;
  Search: { restaurantId?: number } | undefined;
  ExploreRestaurants: undefined;
  PopularBrandsList: { restaurants?: unknown[] } | undefined;
  FoodCategory: { categoryId: number };
};

export const homeScreens: Screens<HomeRoutes> = {};
