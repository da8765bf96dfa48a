import type { Screens } from '@/core/utils/routes';

type FpxPaymentParams = {
  sellerOrderNo: string;
  amount: number;
  buyerName: string;
  buyerEmail: string;
  productDesc: string;
  callbackRoute?: string;
  confirmParams: { orderType: string };
};

export type WalletRoutes = {
  Transactions: undefined;
  TransactionDetails: { id: number };
  Topup: undefined;
  RedeemVoucher: { voucherCode?: string } | undefined;
  PaymentMethods: { type?: string } | undefined;
  FpxBankSelection: FpxPaymentParams;
  FpxPaymentWebView: FpxPaymentParams & { buyerBankId: string };
  FpxPaymentReceipt: { fpxResult: unknown; confirmParams: { orderType: string } };
};

export const walletScreens: Screens<WalletRoutes> = {};
