import type { FoodOrder } from '@/features/checkout/types';
import { arrivalIn, minutesOf } from './arrival';

type Progress = Pick<FoodOrder, 'status' | 'estimatedDeliveredTime'>;

/** What the card on the map tells, for screen readers. Empty without a rider. */
export function riderNews({ status, estimatedDeliveredTime }: Progress): string {
  if (status === 'rider_accepted') return 'Rider assigned';
  if (status !== 'rider_picked') return '';
  // A dash would be read as "minus".
  return `Out for delivery, ${arrivalIn(minutesOf(estimatedDeliveredTime ?? 0)).timeRemaining.replace('-', 'to')}`;
}
