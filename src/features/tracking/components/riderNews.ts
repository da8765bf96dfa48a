import type { FoodOrderStatus } from '@/features/checkout/types';
import type { Arrival } from './useArrival';

/** What the card on the map tells, for screen readers. Empty without a rider. */
export function riderNews(status: FoodOrderStatus, { timeRemaining }: Arrival): string {
  if (status === 'rider_accepted') return 'Rider assigned';
  if (status !== 'rider_picked') return '';
  // A dash would be read as "minus".
  return `Out for delivery, ${timeRemaining.replace('-', 'to')}`;
}
