import type { NavigationState, PartialState, TabNavigationState } from '@react-navigation/native';
import { newKey } from './newKey';

/** The tabs of the services area, in their order. */
export const SERVICE_TABS = [
  'ServicesHome',
  'AllCategories',
  'ServicesSearch',
  'MyServiceBookings',
  'ServiceChatList',
] as const;

/**
 * The services area with its bookings tab in front, as a route for `reset`. Back then leaves the area instead
 * of going to the first tab. For that the state has to be complete: the navigator would write another history
 * into one that is not.
 */
export function bookingsTab(params?: ReactNavigation.ServicesParamList['MyServiceBookings']) {
  const routes = SERVICE_TABS.map((name) => ({
    name,
    key: `${name}-${newKey()}`,
    params: undefined as typeof params,
  }));
  const index = SERVICE_TABS.indexOf('MyServiceBookings');
  routes[index].params = params;
  const state: TabNavigationState<Record<string, object | undefined>> = {
    stale: false,
    type: 'tab',
    key: `tab-${newKey()}`,
    routeNames: [...SERVICE_TABS],
    routes,
    index,
    history: [{ type: 'route', key: routes[index].key }],
    preloadedRouteKeys: [],
  };
  // `reset` takes complete states too, but its type doesn't know.
  return { name: 'Services', state: state as unknown as PartialState<NavigationState> } as const;
}
