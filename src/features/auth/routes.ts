/*
 * Describes the screens of the sign-in area twice: `AuthRoutes` types the parameters they take,
 * and `authScreens` maps the same names to their components.
 */
import { lazyScreen } from '@/core/ui/lazyScreen';
import type { Screens } from '@/core/utils/routes';
import type { Contact } from './api';

export type AuthRoutes = {
  OnBoard: undefined;
  AuthStack: undefined;
  OTPVerification: Contact & { isPhoneVerification?: boolean };
  Location: { openFromRoot?: boolean } | undefined;
};

/**
 * Each `then` picks the named export out of the module that was imported.
 */
export const authScreens: Screens<AuthRoutes> = {
  OnBoard: lazyScreen(() => import('./OnBoard').then((m) => m.OnBoard)),
  AuthStack: lazyScreen(() => import('./AuthStack').then((m) => m.AuthStack)),
  OTPVerification: lazyScreen(() => import('./OTPVerification').then((m) => m.OTPVerification)),
  Location: lazyScreen(() => import('./Location').then((m) => m.Location)),
};
