import { lazyScreen } from '@/core/ui/lazyScreen';
import type { Screens } from '@/core/utils/routes';
import type { FpxBankSelectionParams } from './types';

export type WalletRoutes = {
  Transactions: undefined;
  TransactionDetails: { id: number };
  Topup: undefined;
  RedeemVoucher: { voucherCode?: string } | undefined;
  PaymentMethods: { type?: string } | undefined;
  FpxBankSelection: FpxBankSelectionParams;
  FpxPaymentWebView: FpxBankSelectionParams & { buyerBankId: string };
  FpxPaymentReceipt: { fpxResult: unknown; confirmParams: { orderType: string } };
};

export const walletScreens: Screens<WalletRoutes> = {
  Topup: lazyScreen(() => import('./Topup').then((m) => m.Topup)),
};
