import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { lazyScreen } from '@/core/ui/lazyScreen';
import { pageStack } from '@/core/ui/pageStack';
import { Auth } from './Auth';
import type { AuthStackRoutes } from './authStackRoutes';
import { EmailSent } from './EmailSent';
import { ForgotPassword } from './ForgotPassword';
import { PhoneAuth } from './PhoneAuth';
import { PhoneLoginOTPVerification } from './PhoneLoginOTPVerification';
import { ResetPassword } from './ResetPassword';
import { ResetSuccess } from './ResetSuccess';
import { ResetViaEmail } from './ResetViaEmail';
import { ResetViaSMS } from './ResetViaSMS';
import { Signup } from './Signup';

const Stack = createNativeStackNavigator<AuthStackRoutes>();

/** Also a screen of its own, to verify a new phone number. */
const OTPVerification = lazyScreen(() => import('./OTPVerification').then((m) => m.OTPVerification));

/** All sign-in screens. Guests can also open it from the main tabs. */
export function AuthStack() {
  return (
    <Stack.Navigator {...pageStack}>
      <Stack.Screen name="Auth" component={Auth} />
      <Stack.Screen name="Signup" component={Signup} />
      <Stack.Screen name="ResetPassword" component={ResetPassword} />
      <Stack.Screen name="ResetSuccess" component={ResetSuccess} />
      <Stack.Screen name="ForgotPassword" component={ForgotPassword} />
      <Stack.Screen name="ResetViaSMS" component={ResetViaSMS} />
      <Stack.Screen name="ResetViaEmail" component={ResetViaEmail} />
      <Stack.Screen name="EmailSent" component={EmailSent} />
      <Stack.Screen name="OTPVerification" component={OTPVerification} />
      <Stack.Screen name="PhoneAuth" component={PhoneAuth} />
      <Stack.Screen name="PhoneLoginOTPVerification" component={PhoneLoginOTPVerification} />
    </Stack.Navigator>
  );
}
