import type { Screens } from '@/core/utils/routes';

export type AuthRoutes = {
  OnBoard: undefined;
  AuthStack: undefined;
  OTPVerification: { phoneNumber?: string; email?: string; isPhoneVerification?: boolean };
  Location: { openFromRoot?: boolean } | undefined;
};

export const authScreens: Screens<AuthRoutes> = {};
