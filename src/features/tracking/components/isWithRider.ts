import type { FoodOrder } from '@/features/checkout/types';

/** Whether a rider is on the way, to the restaurant or to the customer. */
export function isWithRider({ status }: Pick<FoodOrder, 'status'>): boolean {
  return status === 'rider_accepted' || status === 'rider_picked';
}
