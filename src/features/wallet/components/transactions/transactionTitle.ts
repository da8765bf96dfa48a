import type { Translate } from '@/core/i18n/useTranslate';
import { CANCELLED_ORDER_REFUND_CODES, isBillRefund } from '../../transactionsApi';
import type { WalletTransaction } from '../../walletApi';

export function transactionTitle(transaction: WalletTransaction, t: Translate): string {
  const { orderType, restaurantName, serviceName } = transaction;
  if (CANCELLED_ORDER_REFUND_CODES.has(transaction.errorMessage ?? '')) {
    if (orderType === 'provider') return 'Service Refund';
    if (orderType === 'parcel') return 'Parcel Refund';
    return isBillRefund(transaction) ? 'Bill Refund' : 'Food Refund';
  }
  if (restaurantName) return restaurantName;
  if (orderType === 'parcel') return 'Zavito Express';
  if (orderType === 'provider') return serviceName || 'Service Booking';
  return t('transactionCard.topup');
}
