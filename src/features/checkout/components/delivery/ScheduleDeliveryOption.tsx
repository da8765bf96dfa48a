/*
 * Labels the shared `TimeOption` for a home delivery; the value and the picker come from there.
 */
import type { OrderRestaurant } from '../../types';
import { TimeOption } from './TimeOption';

export function ScheduleDeliveryOption({ restaurantDetails }: { restaurantDetails: OrderRestaurant }) {
  return (
    <TimeOption label="Delivery Time" pickerTitle="Schedule Delivery" restaurantDetails={restaurantDetails} />
  );
}
