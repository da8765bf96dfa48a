import { useTranslate } from '@/core/i18n/useTranslate';
import { OtpCodeInput } from '@/core/ui/OtpCodeInput';
import { phoneLogin } from './api';
import { useAuthNavigation, useAuthParams } from './authStackRoutes';
import { ResendCode } from './components/ResendCode';
import { StepScreen } from './components/StepScreen';
import { signIn } from './components/signIn';

/** Last step of the sign-in by phone. */
export function PhoneLoginOTPVerification() {
  const t = useTranslate();
  const navigation = useAuthNavigation();
  const { phoneNumber } = useAuthParams('PhoneLoginOTPVerification');

  const handleOtpComplete = (otp: string) =>
    signIn('phoneLogin', () => phoneLogin({ phoneNumber, otp }), navigation);

  return (
    <StepScreen
      heading={t('phoneLoginOTP.heading', 'Enter verification code')}
      subheading={t(
        'phoneLoginOTP.subtitle',
        'The verification code was sent to your phone number. Please enter the code',
      )}
    >
      <OtpCodeInput onCodeFilled={handleOtpComplete} />
      <ResendCode contact={{ phoneNumber }} tellsReason />
    </StepScreen>
  );
}
