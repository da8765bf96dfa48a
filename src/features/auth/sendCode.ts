import { handleApiError } from '@/core/api/handleApiError';
import { useDialog } from '@/core/ui/DialogProvider';
import { showToast } from '@/core/utils/showToast';
import { type OtpChannel, sendEmailOTPCode, sendOTPCode } from './api';

/** Answers whether a code is on its way. If not, the user knows. */
export async function sendCodeToEmail(email: string, failureText: string): Promise<boolean> {
  const { status, message } = await sendEmailOTPCode({ email }).catch(() => ({
    status: 'ERROR',
    message: '',
  }));
  if (status !== 'OK') showToast('error', 'Error', message || failureText);
  return status === 'OK';
}

/** The same for a phone, where the user reads a refusal in a dialog. */
export function useSendCodeToPhone(failureText: string, options: { tellsReason: boolean }) {
  const { showMessageDialog } = useDialog();

  return async (phoneNumber: string, channel: OtpChannel): Promise<boolean> => {
    try {
      const { status, message } = await sendOTPCode({ phoneNumber, otp_type: channel });
      if (status === 'OK') return true;
      showMessageDialog({ title: 'Error', message: message || failureText });
    } catch (error) {
      if (options.tellsReason) handleApiError(error, failureText);
      else showToast('error', 'Error', failureText);
    }
    return false;
  };
}
