import type { WalletTransactionDetail } from '@/features/wallet/transactionsApi';
import type { Movement } from './ledger';

type OrderKind = 'food' | 'parcel' | 'provider';
type Describe = (orderId: number, userId: number) => WalletTransactionDetail;

const descriptions = new Map<OrderKind, Describe>();

/** Registers how an area describes its orders in the details of wallet transactions. */
export function describeOrders(kind: OrderKind, describe: Describe): void {
  descriptions.set(kind, describe);
}

export function detailsOf(movement: Movement): WalletTransactionDetail {
  const { userId, type, amount, orderId, messageForAdmin, isMenuRefund, errorMessage } = movement;
  const describe = descriptions.get((movement.orderType ?? 'food') as OrderKind);
  return {
    orderType: movement.orderType,
    orderId,
    errorMessage,
    isMenuRefund,
    transactionDate: movement.dateAdded,
    adminMessage: messageForAdmin,
    paymentMethodName: type === 'debit' ? 'VuzezuZed' : undefined,
    refundAmount: type === 'credit' ? amount : undefined,
    ...(orderId && describe?.(orderId, userId)),
  };
}
