import { apiEndpoints } from '@/core/api/endpoints';
import { failureText } from '@/core/api/failureText';
import { Refusal } from '@/core/api/Refusal';
import { useTranslate } from '@/core/i18n/useTranslate';
import { changeUser } from '@/core/store/authSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/store';
import { OtpCodeInput } from '@/core/ui/OtpCodeInput';
import { isYes } from '@/core/utils/isYes';
import { showError } from '@/core/utils/showError';
import { showToast } from '@/core/utils/showToast';
import { verifyOTPCode } from './api';
import { useAuthNavigation, useAuthParams } from './authStackRoutes';
import { ResendCode } from './components/ResendCode';
import { StepScreen } from './components/StepScreen';

/**
 * Checks the code of a password reset, or of a new phone number when the profile opens it. The sign-in by
 * phone has `PhoneLoginOTPVerification`.
 */
export function OTPVerification() {
  const t = useTranslate();
  const navigation = useAuthNavigation();
  const dispatch = useAppDispatch();
  const signedInId = useAppSelector(({ auth }) => auth.user?.id);
  const { isPhoneVerification, ...contact } = useAuthParams('OTPVerification');
  const { phoneNumber, email } = contact;
  const userId = isPhoneVerification ? signedInId : undefined;

  /** When the answer to an earlier try got lost, its code no longer works. */
  async function isVerifiedAlready(): Promise<boolean> {
    if (!userId) return false;
    const { data } = await apiEndpoints.details.userDetails(userId);
    return isYes(data?.isPhoneVerified) && data?.phoneNumber === phoneNumber;
  }

  async function handleOtpComplete(code: string) {
    const check = phoneNumber === undefined ? { email } : { phoneNumber, otp_type: 'sms' as const, userId };
    try {
      const reply = await verifyOTPCode({ ...check, code });
      if (!reply.data?.isVerified) throw new Refusal(reply);
    } catch (error) {
      const isDone = error instanceof Refusal && (await isVerifiedAlready().catch(() => false));
      if (!isDone) {
        const text = failureText(error, t('otpVerification.errorMessage'));
        return showError(text, { title: t('otpVerification.errorTitle') });
      }
    }

    showToast('success', t('otpVerification.successTitle'), t('otpVerification.successMessage'));
    if (userId) dispatch(changeUser({ id: userId, isPhoneVerified: 1, phoneNumber }));
    // The user may have left meanwhile.
    if (!navigation.isFocused()) return;
    if (isPhoneVerification) navigation.goBack();
    else navigation.push('ResetPassword', { ...contact, otpCode: code });
  }

  return (
    <StepScreen
      heading={t(isPhoneVerification ? 'otpVerification.headingPhone' : 'otpVerification.headingEmail')}
      subheading={t(email === undefined ? 'otpVerification.subtitlePhone' : 'otpVerification.subtitleEmail')}
    >
      <OtpCodeInput onCodeFilled={handleOtpComplete} />
      <ResendCode contact={contact} />
    </StepScreen>
  );
}
