import { type NavigationAction, type NavigationState, StackActions } from '@react-navigation/native';
import type { TrackingRoutes } from './routes';

type Navigation = {
  getState(): NavigationState | undefined;
  dispatch(action: NavigationAction): void;
};

/** Closes the tracking of this order wherever it is in the stack. Screens above it stay. */
export function closeTracking(orderId: number, navigation: Navigation): void {
  const { key: target, routes = [] } = navigation.getState() ?? {};
  for (const { key: source, name, params } of routes) {
    if (name === 'TrackOrder' && (params as TrackingRoutes['TrackOrder']).id === orderId) {
      navigation.dispatch({ ...StackActions.pop(), source, target });
    }
  }
}
