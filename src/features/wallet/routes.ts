import { lazyScreen } from '@/core/ui/lazyScreen';
import type { Screens } from '@/core/utils/routes';
import type { FpxBankSelectionParams, FpxOrderType, FpxResult } from './types';

export type WalletRoutes = {
  Transactions: undefined;
  TransactionDetails: { id: number };
  Topup: undefined;
  RedeemVoucher: { voucherCode?: string } | undefined;
  PaymentMethods: { type?: string } | undefined;
  FpxBankSelection: FpxBankSelectionParams;
  FpxPaymentWebView: FpxBankSelectionParams & { buyerBankId: string };
  FpxPaymentReceipt: {
    fpxResult: FpxResult;
    confirmParams: { orderType: FpxOrderType };
    /** As the app has sent it, because the bank's result may lack it. */
    sellerOrderNo?: string;
  };
};

export const walletScreens: Screens<WalletRoutes> = {
  FpxBankSelection: lazyScreen(() => import('./FpxBankSelection').then((m) => m.FpxBankSelection)),
  FpxPaymentWebView: lazyScreen(() => import('./FpxPaymentWebView').then((m) => m.FpxPaymentWebView)),
  FpxPaymentReceipt: lazyScreen(() => import('./FpxPaymentReceipt').then((m) => m.FpxPaymentReceipt)),
  PaymentMethods: lazyScreen(() => import('./PaymentMethods').then((m) => m.PaymentMethods)),
  RedeemVoucher: lazyScreen(() => import('./RedeemVoucher').then((m) => m.RedeemVoucher)),
  Topup: lazyScreen(() => import('./Topup').then((m) => m.Topup)),
  TransactionDetails: lazyScreen(() => import('./TransactionDetails').then((m) => m.TransactionDetails)),
  Transactions: lazyScreen(() => import('./TransactionHistory').then((m) => m.TransactionHistory)),
};
