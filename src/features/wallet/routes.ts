import { lazyScreen } from '@/core/ui/lazyScreen';
import type { Screens } from '@/core/utils/routes';

export type WalletRoutes = {
  Transactions: undefined;
  TransactionDetails: { id: number };
  Topup: undefined;
  RedeemVoucher: { voucherCode?: string } | undefined;
};

export const walletScreens: Screens<WalletRoutes> = {
  RedeemVoucher: lazyScreen(() => import('./RedeemVoucher').then((m) => m.RedeemVoucher)),
  Topup: lazyScreen(() => import('./Topup').then((m) => m.Topup)),
  TransactionDetails: lazyScreen(() => import('./TransactionDetails').then((m) => m.TransactionDetails)),
  Transactions: lazyScreen(() => import('./TransactionHistory').then((m) => m.TransactionHistory)),
};
