/*
 * Gives each payment page its route name, the params it is opened with and a screen whose module
 * is loaded through a dynamic import.
 */
import { lazyScreen } from '@/core/ui/lazyScreen';
import type { Screens } from '@/core/utils/routes';
import type { FpxBankSelectionParams, FpxOrderType, FpxResult } from './bank/types';

export type PaymentsRoutes = {
  PaymentMethods: { type?: string } | undefined;
  FpxBankSelection: FpxBankSelectionParams;
  /**
   * Opening this page takes everything that the bank selection was opened with, plus the id of the
   * buyer's bank.
   */
  FpxPaymentWebView: FpxBankSelectionParams & { buyerBankId: string };
  FpxPaymentReceipt: {
    fpxResult: FpxResult;
    confirmParams: { orderType: FpxOrderType };
    /** As the app has sent it, because the bank's result may lack it. */
    sellerOrderNo?: string;
  };
};

export const paymentsScreens: Screens<PaymentsRoutes> = {
  FpxBankSelection: lazyScreen(() => import('./FpxBankSelection').then((m) => m.FpxBankSelection)),
  FpxPaymentWebView: lazyScreen(() => import('./FpxPaymentWebView').then((m) => m.FpxPaymentWebView)),
  FpxPaymentReceipt: lazyScreen(() => import('./FpxPaymentReceipt').then((m) => m.FpxPaymentReceipt)),
  PaymentMethods: lazyScreen(() => import('./PaymentMethods').then((m) => m.PaymentMethods)),
};
