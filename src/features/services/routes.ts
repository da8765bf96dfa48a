import { lazyScreen } from '@/core/ui/lazyScreen';
import type { Screens } from '@/core/utils/routes';
import type { ServiceDetailsResponse } from './types';

/** The first three are tabs. `ServicesSearch` can also be opened above another screen. */
export type ServicesRoutes = {
  ServicesHome: undefined;
  AllCategories: undefined;
  ServicesSearch: undefined;
  AllServices: undefined;
  CategoryDetails: { id: number; name: string };
  ServiceDetails: { id: number; name: string };
  ServiceAllReviews: { service: ServiceDetailsResponse };
  ServiceStore: { providerId: number; providername: string };
};

export const servicesScreens: Screens<ServicesRoutes> = {
  ServiceDetails: lazyScreen(() => import('./ServiceDetails').then((m) => m.ServiceDetails)),
};
