import type { FoodOrderStatus, OrderType } from '@/features/checkout/types';
import { timelineSteps } from './timelineSteps';

/**
 * The time of each status is its name: "Accepted accepted" has been reached, "Accepted*" is the current step.
 */
const draw = (orderType: OrderType, statuses: string[]) => {
  const timeLogs = statuses.map((status, id) => ({ id, status: status as FoodOrderStatus, time: status }));
  return timelineSteps({ orderType, timeLogs })
    .map(({ label, time, isCurrent }) => `${label}${isCurrent ? '*' : ''} ${time}`.trim())
    .join(', ');
};

test.each([
  ['delivery', [], 'Submitted, Accepted, Picked, Completed'],
  ['delivery', ['waiting_for_approval'], 'Submitted* waiting_for_approval, Accepted, Picked, Completed'],
  ['delivery', ['scheduled'], 'Submitted* scheduled, Accepted, Picked, Completed'],
  ['delivery', ['scheduled', 'accepted'], 'Submitted, Accepted* accepted, Picked, Completed'],
  [
    'delivery',
    ['waiting_for_approval', 'accepted', 'rider_accepted', 'rider_picked', 'delivered'],
    'Submitted waiting_for_approval, Accepted accepted, Picked rider_picked, Completed delivered',
  ],
  [
    'delivery',
    ['waiting_for_approval', 'accepted', 'rider_accepted'],
    'Submitted waiting_for_approval, Accepted accepted, Picked, Completed',
  ],
  ['pickup', ['waiting_for_approval', 'cancelled'], 'Submitted waiting_for_approval, Accepted, Completed'],
] as const)('a %s order after %j', (orderType, statuses, steps) => {
  expect(draw(orderType, [...statuses])).toBe(steps);
});
