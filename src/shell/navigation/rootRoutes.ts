import type { NavigatorScreenParams } from '@react-navigation/native';
import { lazyScreen } from '@/core/ui/lazyScreen';
import type { Screens } from '@/core/utils/routes';
import { type AssistedShoppingRoutes, assistedShoppingScreens } from '@/features/assisted-shopping/routes';
import { type AuthRoutes, authScreens } from '@/features/auth/routes';
import { type BillsRoutes, billsScreens } from '@/features/bills/routes';
import { type ChatRoutes, chatScreens } from '@/features/chat/routes';
import { type CheckoutRoutes, checkoutScreens } from '@/features/checkout/routes';
import { type ExpressRoutes, expressScreens } from '@/features/express/routes';
import { type FoodRoutes, foodScreens } from '@/features/food/routes';
import { type MarketplaceRoutes, marketplaceScreens } from '@/features/marketplace/routes';
import { type OrdersRoutes, ordersScreens } from '@/features/orders/routes';
import { type PaymentsRoutes, paymentsScreens } from '@/features/payments/routes';
import { type ProfileRoutes, profileScreens } from '@/features/profile/routes';
import { type RestaurantRoutes, restaurantScreens } from '@/features/restaurant/routes';
import { type TrackingRoutes, trackingScreens } from '@/features/tracking/routes';
import { type WalletRoutes, walletScreens } from '@/features/wallet/routes';
import { NoInternet } from '../start/NoInternet';
import { BottomTabNavigator } from './BottomTabNavigator';
import type { ServicesStackRoutes } from './servicesRoutes';

type ShellRoutes = {
  Main: { screen?: string } | undefined;
  FoodBottom: { screen?: string } | undefined;
  ServicesStack: NavigatorScreenParams<ServicesStackRoutes> | undefined;
  Update: undefined;
  Block: undefined;
  NoInternet: undefined;
  WebViewScreen: { url?: string; title?: string } | undefined;
};

export type RootRoutes = ShellRoutes &
  AuthRoutes &
  FoodRoutes &
  RestaurantRoutes &
  ProfileRoutes &
  PaymentsRoutes &
  WalletRoutes &
  CheckoutRoutes &
  ChatRoutes &
  TrackingRoutes &
  OrdersRoutes &
  ExpressRoutes &
  AssistedShoppingRoutes &
  BillsRoutes &
  MarketplaceRoutes;

declare global {
  namespace ReactNavigation {
    interface RootParamList extends RootRoutes {}
  }
}

const shellScreens: Screens<ShellRoutes> = {
  // Bundled with the start, as nearly every start needs it.
  Main: lazyScreen(async () => BottomTabNavigator),
  FoodBottom: lazyScreen(() => import('./FoodBottomTabNavigator').then((m) => m.FoodBottomTabNavigator)),
  ServicesStack: lazyScreen(() => import('./ServicesStack').then((m) => m.ServicesStack)),
  Update: lazyScreen(() => import('../gates/Update').then((m) => m.Update)),
  Block: lazyScreen(() => import('../gates/Block').then((m) => m.Block)),
  // Bundled too: without a network it could not be loaded.
  NoInternet: lazyScreen(async () => NoInternet),
  WebViewScreen: lazyScreen(() => import('../WebViewScreen').then((m) => m.WebViewScreen)),
};

export const rootScreens: Screens<RootRoutes> = {
  ...shellScreens,
  ...authScreens,
  ...foodScreens,
  ...restaurantScreens,
  ...profileScreens,
  ...paymentsScreens,
  ...walletScreens,
  ...checkoutScreens,
  ...chatScreens,
  ...trackingScreens,
  ...ordersScreens,
  ...expressScreens,
  ...assistedShoppingScreens,
  ...billsScreens,
  ...marketplaceScreens,
};
