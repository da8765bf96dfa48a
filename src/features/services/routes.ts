/*
 * Declares the screens of the services feature: the parameters each one takes and the component
 * behind it. The imports are dynamic, so the code of a screen is loaded apart from this table.
 */
import { lazyScreen } from '@/core/ui/lazyScreen';
import type { Screens } from '@/core/utils/routes';
import type { ServiceDetailsResponse } from './types';

/** The first three are tabs. `ServicesSearch` can also be opened above another screen. */
export type ServicesRoutes = {
  ServicesHome: undefined;
  AllCategories: undefined;
  ServicesSearch: undefined;
  AllServices: undefined;
  /**
   * The name travels along with the id, so it is known before the category has loaded.
   */
  CategoryDetails: { id: number; name: string };
  ServiceDetails: { id: number; name: string };
  /**
   * This takes the whole loaded response, so it can be opened only from where that is at hand.
   */
  ServiceAllReviews: { service: ServiceDetailsResponse };
  ServiceStore: { providerId: number; providername: string };
};

/**
 * Each module exports its screen by name, so `then` picks it out for `lazyScreen`.
 */
export const servicesScreens: Screens<ServicesRoutes> = {
  ServicesHome: lazyScreen(() => import('./Services').then((m) => m.Services)),
  AllCategories: lazyScreen(() => import('./AllCategories').then((m) => m.AllCategories)),
  ServicesSearch: lazyScreen(() => import('./ServicesSearch').then((m) => m.ServicesSearch)),
  AllServices: lazyScreen(() => import('./AllServices').then((m) => m.AllServices)),
  CategoryDetails: lazyScreen(() => import('./CategoryDetails').then((m) => m.CategoryDetails)),
  ServiceDetails: lazyScreen(() => import('./ServiceDetails').then((m) => m.ServiceDetails)),
  ServiceAllReviews: lazyScreen(() => import('./ServiceAllReviews').then((m) => m.ServiceAllReviews)),
  ServiceStore: lazyScreen(() => import('./ServiceStore').then((m) => m.ServiceStore)),
};
