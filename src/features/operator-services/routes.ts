import type { Screens } from '@/core/utils/routes';

export type OperatorServicesRoutes = {
  ZavitoServices: undefined;
  ZavitoServiceDetails: { id: number; name: string };
  DynamicPreCheckout: {
    serviceId?: number;
    providerId?: number | null;
    pricePlanId?: number | null;
    zavitoFormConfig?: object;
  };
  DynamicServiceStatus:
    | { status?: string; voucherCode?: string | null; serviceId?: number; providerId?: number | null }
    | undefined;
};

export const operatorServicesScreens: Screens<OperatorServicesRoutes> = {};
