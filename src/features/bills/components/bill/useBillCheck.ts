import { useState } from 'react';
import { Keyboard } from 'react-native';
import { Refusal } from '@/core/api/Refusal';
import { colors } from '@/core/config/theme';
import { useDialog } from '@/core/ui/DialogProvider';
import { useWhenInFront } from '@/core/utils/routes';
import { useOneRun } from '@/core/utils/useOneRun';
import { useSteady } from '@/core/utils/useSteady';
import { validateProvider } from '../../billsApi';
import type { BillDetails } from '../../types';

/**
 * Asks the backend about the account in the field. What it says about a bill stays until the next question, and names
 * its account once the field holds another one.
 */
export function useBillCheck(providerCode: string, account: string) {
  const { showMessageDialog } = useDialog();
  const whenInFront = useWhenInFront();
  const [details, setDetails] = useState<BillDetails | null>(null);
  const { isRunning, run } = useOneRun();
  const tell = useSteady(
    (asked: string, verdict: { title: string; message: string; buttonColor?: string }) => {
      const message = asked === account ? verdict.message : `${asked}: ${verdict.message}`;
      showMessageDialog({ ...verdict, message });
    },
  );

  async function ask(accountNumber: string) {
    Keyboard.dismiss();
    setDetails(null);
    try {
      const { data } = await validateProvider({ providerCode, accountNumber });
      setDetails(data && { ...data, accountNumber });
      const message = data?.message || 'Account verified successfully.';
      whenInFront(() => tell(accountNumber, { title: 'Message', message }));
    } catch (failure) {
      // A network in between may have answered with a page of its own, which has no message.
      const { message } = failure as { message?: string };
      whenInFront(() =>
        tell(accountNumber, {
          title: failure instanceof Refusal ? 'Message' : 'Error',
          message: message || 'Failed to validate account.',
          buttonColor: colors.danger,
        }),
      );
    }
  }

  return { details, check: () => run(() => ask(account)), isChecking: isRunning };
}
