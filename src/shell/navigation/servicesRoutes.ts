/*
 * Joins the routes of three features into one typed map for the services stack, and their screens
 * into one object. Tab names must be keys of that map, or the `Pick` below does not compile.
 */
import type { NavigatorScreenParams } from '@react-navigation/native';
import type { SERVICE_TABS } from '@/core/utils/bookingsTab';
import type { Screens } from '@/core/utils/routes';
import { type BookingsRoutes, bookingsScreens } from '@/features/bookings/routes';
import { type OperatorServicesRoutes, operatorServicesScreens } from '@/features/operator-services/routes';
import { type ServicesRoutes, servicesScreens } from '@/features/services/routes';

type AreaRoutes = ServicesRoutes & BookingsRoutes & OperatorServicesRoutes;

type TabName = (typeof SERVICE_TABS)[number];
export type ServiceTabs = Pick<AreaRoutes, TabName>;

/**
 * `ServicesSearch` is the one tab that stays a route of the stack as well; the others are opened
 * through `Services` with a nested `screen`.
 */
export type ServicesStackRoutes = {
  /** The five tabs. */
  Services: NavigatorScreenParams<ServiceTabs> | undefined;
} & Omit<AreaRoutes, Exclude<TabName, 'ServicesSearch'>>;

declare global {
  namespace ReactNavigation {
    interface ServicesParamList extends ServicesStackRoutes, ServiceTabs {}
  }
}

export const serviceScreens: Screens<AreaRoutes> = {
  ...servicesScreens,
  ...bookingsScreens,
  ...operatorServicesScreens,
};
