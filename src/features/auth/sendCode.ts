import { failureText } from '@/core/api/failureText';
import { handleApiError } from '@/core/api/handleApiError';
import { Refusal } from '@/core/api/Refusal';
import { useDialog } from '@/core/ui/DialogProvider';
import { showError } from '@/core/utils/showError';
import { type OtpChannel, sendEmailOTPCode, sendOTPCode } from './api';

/** Returns whether the code was sent. If not, the user has been told. */
export async function sendCodeToEmail(email: string, failed: string): Promise<boolean> {
  try {
    await sendEmailOTPCode({ email });
    return true;
  } catch (error) {
    showError(failureText(error, failed));
    return false;
  }
}

/** The same for phones. A refusal is shown in a dialog. */
export function useSendCodeToPhone(failed: string, options: { tellsReason: boolean; refused?: string }) {
  const { showMessageDialog } = useDialog();

  return async (phoneNumber: string, channel: OtpChannel): Promise<boolean> => {
    try {
      await sendOTPCode({ phoneNumber, otp_type: channel });
      return true;
    } catch (error) {
      if (error instanceof Refusal) {
        showMessageDialog({ title: 'Error', message: failureText(error, failed, options.refused) });
      } else if (options.tellsReason) handleApiError(error, failed);
      else showError(failed);
      return false;
    }
  };
}
