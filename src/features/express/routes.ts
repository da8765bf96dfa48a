/*
 * Declares the screens of the express area: which parameters each route takes, and which module
 * draws it. Each `import()` sits inside a function, so a screen's module is loaded when that
 * function is called and not along with this table.
 */
import { lazyScreen } from '@/core/ui/lazyScreen';
import type { Screens } from '@/core/utils/routes';

/**
 * `undefined` marks a route that takes no parameters. The two ids differ in type: `LiveTracking`
 * takes text, `OnDemandParcelDetails` a number.
 */
export type ExpressRoutes = {
  ExpressBottom: { screen?: string } | undefined;
  ExpressService: undefined;
  OnDemandParcelPickAddress: { isReceiver: boolean };
  SenderDetails: undefined;
  ReceiverDetails: undefined;
  OnDemandParcelCheckout: undefined;
  ExpressOrders: undefined;
  LiveTracking: { id: string };
  OnDemandParcelDetails: { id: number };
};

/**
 * The keys are the names to navigate to and may differ from the component: `LiveTracking` shows
 * `OnDemandParcelOrderTracking`.
 */
export const expressScreens: Screens<ExpressRoutes> = {
  ExpressBottom: lazyScreen(() =>
    import('./ExpressBottomTabNavigator').then((m) => m.ExpressBottomTabNavigator),
  ),
  ExpressService: lazyScreen(() => import('./ExpressService').then((m) => m.ExpressService)),
  OnDemandParcelPickAddress: lazyScreen(() =>
    import('./OnDemandParcelPickAddress').then((m) => m.OnDemandParcelPickAddress),
  ),
  SenderDetails: lazyScreen(() => import('./SenderDetails').then((m) => m.SenderDetails)),
  ReceiverDetails: lazyScreen(() => import('./ReceiverDetails').then((m) => m.ReceiverDetails)),
  OnDemandParcelCheckout: lazyScreen(() =>
    import('./OnDemandParcelCheckout').then((m) => m.OnDemandParcelCheckout),
  ),
  ExpressOrders: lazyScreen(() => import('./ExpressOrders').then((m) => m.ExpressOrders)),
  LiveTracking: lazyScreen(() =>
    import('./OnDemandParcelOrderTracking').then((m) => m.OnDemandParcelOrderTracking),
  ),
  OnDemandParcelDetails: lazyScreen(() =>
    import('./OnDemandParcelOrderDetails').then((m) => m.OnDemandParcelOrderDetails),
  ),
};
