/*
 * Checks an account number with the backend and shows the outcome in a dialog. `check` clears the
 * last bill, then passes the reply to `tell` or a failure to `tellFailure`. Both end `isChecking`,
 * but only `tell` fills `details`, so after a failure no bill is shown.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { Refusal } from '@/core/api/Refusal';
import { colors } from '@/core/config/theme';
import { useDialog } from '@/core/ui/DialogProvider';
import { useWhileShown } from '@/core/utils/useWhileShown';
import { validateProvider } from '../billsApi';
import type { BillDetails } from '../types';

type Texts = { checked: { valid: string; refused: string } };

/** Asks the backend about an account. What it says about a bill stays until the next question. */
export function useBillCheck(providerCode: string, { checked }: Texts) {
  const { showMessageDialog } = useDialog();
  const [details, setDetails] = useState<BillDetails | null>(null);
  const [isChecking, setIsChecking] = useState(false);

  async function check(accountNumber: string) {
    Keyboard.dismiss();
    // Cleared before the request, or the old bill would stand beside the new account number
    // meanwhile.
    setDetails(null);
    setIsChecking(true);
    // The failure handler is the second argument of `then`, so it hears of the request's failures,
    // not of errors thrown in `tell`.
    await validateProvider({ providerCode, accountNumber }).then(({ data }) => tell(data), tellFailure);
  }

  const tell = useWhileShown((found: BillDetails | null) => {
    setIsChecking(false);
    setDetails(found);
    showMessageDialog({ title: 'Message', message: found?.message || checked.valid });
  });

  const tellFailure = useWhileShown((failure: unknown) => {
    setIsChecking(false);
    const { message } = failure as { message?: string };
    const isRefusal = failure instanceof Refusal;
    // An empty message counts as none. A refusal then gets the screen's own text, other failures
    // their text form.
    showMessageDialog({
      title: isRefusal ? 'Message' : 'Error',
      message: message || (isRefusal ? checked.refused : String(failure)),
      buttonColor: colors.danger,
    });
  });

  return { details, check, isChecking };
}
