import type { Screens } from '@/core/utils/routes';

/** The services area has a stack of its own: its screens are opened by `screen` and `params`. */
export type ServicesRoutes = {
  ServicesStack: { screen: string; params?: object } | undefined;
};

export const servicesScreens: Screens<ServicesRoutes> = {};
