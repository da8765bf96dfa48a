import { lazyScreen } from '@/core/ui/lazyScreen';
import type { Screens } from '@/core/utils/routes';
import type { DynamicFormConfig } from './types';

export type OperatorServicesRoutes = {
  ZavitoServices: undefined;
  ZavitoServiceDetails: { id: number; name: string };
  /** Without `zavitoFormConfig`, the form is loaded. */
  DynamicPreCheckout: { draft: number; serviceId: number; zavitoFormConfig?: DynamicFormConfig };
  DynamicServiceStatus: { status?: string; voucherCode?: string | null } | undefined;
};

export const operatorServicesScreens: Screens<OperatorServicesRoutes> = {
  ZavitoServices: lazyScreen(() => import('./ZavitoServices').then((m) => m.ZavitoServices)),
  ZavitoServiceDetails: lazyScreen(() =>
    import('./ZavitoServiceDetails').then((m) => m.ZavitoServiceDetails),
  ),
  DynamicPreCheckout: lazyScreen(() => import('./DynamicPreCheckout').then((m) => m.DynamicPreCheckout)),
  DynamicServiceStatus: lazyScreen(() =>
    import('./DynamicServiceStatus').then((m) => m.DynamicServiceStatus),
  ),
};
