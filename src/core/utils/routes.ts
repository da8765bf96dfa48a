import { type RouteProp, StackActions, useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

type Declared = ReactNavigation.RootParamList;
type AllRoutes = { [Name in keyof Declared]: Declared[Name] };

/** A screen whose code comes when it is first opened, or when it is asked for earlier. */
export type LazyScreen = ComponentType & { load(): Promise<ComponentType> };

/** The screens of a feature, by route name. A route left out is not built yet. */
export type Screens<Routes> = { [Name in keyof Routes]?: LazyScreen };

/** Navigation from any screen to any route of the root stack. */
export const useAppNavigation = () => useNavigation<NativeStackNavigationProp<AllRoutes>>();

/** Closes this very screen, whatever has been opened above it meanwhile. */
export function useCloseScreen() {
  const navigation = useAppNavigation();
  return () => navigation.dispatch({ ...StackActions.pop(), target: navigation.getState().key });
}

/** Parameters of the screen that is drawn, under the name of its route. */
export function useParams<Name extends keyof AllRoutes>(_route: Name): NonNullable<AllRoutes[Name]> {
  return (useRoute<RouteProp<AllRoutes, Name>>().params ?? {}) as NonNullable<AllRoutes[Name]>;
}
