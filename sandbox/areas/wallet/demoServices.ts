import type { WalletTransactionDetail } from '@/features/wallet/transactionsApi';
import { daysFromNow } from '../../core/dates';
import { type Item, newId, Records } from '../../core/records';
import { describeOrders } from './orderDetails';

type PaidService = Item &
  WalletTransactionDetail & { serviceName: string; orderPrice: number; paidAt: string; cancelledAt?: string };

const aina = { userId: 7, address: '12 Jalan Tun Perak, Kuala Lumpur', paymentMethodName: 'VuzezuZed' };

/** What Aina booked and paid from her wallet. */
export const paidServices = new Records<PaidService>('paidServices', [
  {
    ...aina,
    id: newId(),
    serviceName: 'Pipe repair',
    serviceProfileUrl: '/pictures/services/pipe-repair.webp',
    providerName: 'Rajan Plumbing',
    orderPrice: 80,
    totalPayable: 80,
    paidAt: daysFromNow(-70, '11:15'),
    bookingTime: daysFromNow(-69, '15:00'),
    cancelledAt: daysFromNow(-69, '16:50'),
  },
  {
    ...aina,
    id: newId(),
    serviceName: 'Home cleaning',
    serviceProfileUrl: '/pictures/services/home-cleaning.webp',
    providerName: 'Farah Home Care',
    orderPrice: 45,
    totalPayable: 45,
    paidAt: daysFromNow(-64, '09:30'),
    bookingTime: daysFromNow(-62, '10:00'),
    deliveredAt: daysFromNow(-62, '12:15'),
  },
]);

describeOrders('provider', (orderId, userId) => paidServices.get(orderId, userId));
