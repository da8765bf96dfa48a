import {
  CommonActions,
  type NavigationState,
  type PartialState,
  type RouteProp,
  StackActions,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

type Declared = ReactNavigation.RootParamList;
type AllRoutes = { [Name in keyof Declared]: Declared[Name] };
type DeclaredServices = ReactNavigation.ServicesParamList;
type ServicesRoutes = { [Name in keyof DeclaredServices]: DeclaredServices[Name] };
type EveryRoute = AllRoutes & ServicesRoutes;

/** A screen whose code is loaded when it is first opened, or earlier through `load`. */
export type LazyScreen = ComponentType & { load(): Promise<ComponentType> };

/** The screens of a feature, by route. */
export type Screens<Routes> = { [Name in keyof Routes]: LazyScreen };

/** `useNavigation` for all routes of the root stack. */
export const useAppNavigation = () => useNavigation<NativeStackNavigationProp<AllRoutes>>();

/** For screens of the services area: opens those of its own stack and all others. */
export const useServicesNavigation = () => useNavigation<NativeStackNavigationProp<EveryRoute>>();

/** Closes this screen, even when others have been opened above it. */
export function useCloseScreen() {
  const navigation = useAppNavigation();
  return () => navigation.dispatch({ ...StackActions.pop(), target: navigation.getState().key });
}

/**
 * For answers that may come late: goes on when this screen is in front, at once or when the customer comes back to
 * it. Never once it is closed.
 */
export function useWhenInFront() {
  const navigation = useAppNavigation();
  return (goOn: () => void) => {
    if (navigation.isFocused()) return goOn();
    const end = navigation.addListener('focus', () => {
      end();
      goOn();
    });
  };
}

/**
 * Opens a screen and removes others from the root stack, wherever they are in it. Those of another order than this
 * screen's own stay.
 */
export function useOpenInsteadOf() {
  const navigation = useAppNavigation();
  const ownId = recordIdOf(useRoute());
  return <Name extends keyof AllRoutes>(
    closed: readonly (keyof AllRoutes)[],
    name: Name,
    params: AllRoutes[Name],
  ) => {
    let root = navigation;
    for (let parent = root.getParent(); parent; parent = root.getParent()) root = parent as typeof root;
    const isOther = (id?: string) => id && ownId && id !== ownId;
    const isClosed = (route: RouteLike) =>
      closed.some((name) => name === route.name) && !isOther(recordIdOf(route));
    root.dispatch(openingInsteadOf(isClosed, name, params));
  };
}

type RouteLike = { name: string; params?: object };

type Id = number | string | null;

/** The names under which pages are handed the id of their record. */
type RecordParams = {
  id?: Id;
  item?: { id: Id };
  orderId?: Id;
  order?: { orderId?: Id };
  receiverId?: Id;
  providerId?: Id;
  draft?: number;
};

/**
 * The id of the record that a page is about, if any. Another record gets a page of its own, also on top of one of its
 * kind. A form with a draft is about no record yet.
 */
export function recordIdOf({ params }: { params?: object }): string | undefined {
  const { draft, id, item, orderId, order, receiverId, providerId }: RecordParams = params ?? {};
  if (draft !== undefined) return undefined;
  return (id ?? item?.id ?? orderId ?? order?.orderId ?? receiverId ?? providerId)?.toString();
}

/** For `dispatch`: opens a screen and removes others from the same stack. */
const openingInsteadOf =
  (isClosed: (route: RouteLike) => boolean, name: string, params?: object) =>
  (state: Pick<NavigationState, 'routes'>) => {
    const kept = state.routes.filter((route) => !isClosed(route));
    const routes = [...kept, { name, params }] as PartialState<NavigationState>['routes'];
    return CommonActions.reset({ index: kept.length, routes });
  };

/** Parameters of the current screen. */
export function useParams<Name extends keyof EveryRoute>(_route: Name): NonNullable<EveryRoute[Name]> {
  return (useRoute<RouteProp<EveryRoute, Name>>().params ?? {}) as NonNullable<EveryRoute[Name]>;
}
