import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { Contact } from './api';

/** Routes of `AuthStack`. It opens with the first. */
export type AuthStackRoutes = {
  Auth: undefined;
  Signup: undefined;
  ResetPassword: Contact & { otpCode: string };
  ResetSuccess: undefined;
  ForgotPassword: undefined;
  ResetViaSMS: undefined;
  ResetViaEmail: undefined;
  EmailSent: undefined;
  OTPVerification: Contact & { isPhoneVerification?: boolean };
  PhoneAuth: undefined;
  PhoneLoginOTPVerification: { phoneNumber: string };
};

export const useAuthNavigation = () => useNavigation<NativeStackNavigationProp<AuthStackRoutes>>();

/** Parameters of the current screen. */
export const useAuthParams = <Name extends keyof AuthStackRoutes>(_route: Name) =>
  useRoute<RouteProp<AuthStackRoutes, Name>>().params as AuthStackRoutes[Name];
