import { useQuery } from '@tanstack/react-query';
import { cacheKeys } from '@/core/api/cacheKeys';
import { fpxApi } from '@/core/api/client';
import { print } from '@/core/utils/print';
import type { FpxBankSelectionParams } from './types';

/** Online banking wraps its replies in another way than the main backend. */
type FpxReply<Data> = { success: boolean; data?: Data };

export type FpxBank = {
  /** The bank's code in the payment network. */
  id: string;
  name: string;
  /** The search looks in this name. */
  displayName: string;
  /** Address of an SVG picture, or empty. */
  logo: string;
  offline: boolean;
};

const TEN_MINUTES = 600_000;

export function useGetFpxBanksQuery() {
  return useQuery({
    queryKey: cacheKeys.fpxBanks,
    queryFn: async () => (await fpxApi.get<FpxReply<FpxBank[]>>('/fpx/banks')).data.data ?? [],
    staleTime: TEN_MINUTES,
  });
}

type FpxInitiateRequest = Omit<FpxBankSelectionParams, 'callbackRoute'> & { buyerBankId: string };

/** The form to send to the bank, its fields in the right order. */
export type BankForm = { form: Record<string, string>; arSubmitUrl: string };

export async function initiateFpxPayment(request: FpxInitiateRequest): Promise<BankForm> {
  const { sellerOrderNo, amount, buyerBankId } = request;
  print('Initiate payment payload', { sellerOrderNo, amount, buyerBankId });
  const { success, data } = (await fpxApi.post<FpxReply<BankForm>>('/fpx/initiate', request)).data;
  print('Initiate payment response', { success });
  if (!success || !data) throw new Error('Failed to initiate payment. Please try again.');
  return data;
}
