import type { FoodOrder } from '@/features/checkout/types';

/** From the moment that a rider heads for the restaurant until the order is at the door. */
export function isWithRider({ status }: Pick<FoodOrder, 'status'>): boolean {
  return status === 'rider_accepted' || status === 'rider_picked';
}
