import type { Translate } from '@/core/i18n/useTranslate';
import { CANCELLED_ORDER_REFUND_CODES } from '../../transactionsApi';
import type { WalletTransaction } from '../../walletApi';

export function transactionTitle(transaction: WalletTransaction, t: Translate): string {
  const { orderType, restaurantName, serviceName } = transaction;
  const errorMessage = transaction.errorMessage ?? '';
  if (CANCELLED_ORDER_REFUND_CODES.has(errorMessage)) {
    if (orderType === 'provider') return 'Service Refund';
    if (orderType === 'parcel') return 'Parcel Refund';
    return errorMessage.includes('billing') ? 'Bill Refund' : 'Food Refund';
  }
  if (restaurantName) return restaurantName;
  if (orderType === 'parcel') return 'Zavito Express';
  if (orderType === 'provider') return serviceName || 'Service Booking';
  return t('transactionCard.topup');
}
