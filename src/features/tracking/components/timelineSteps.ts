import { foodTrackingLabels } from '@/core/utils/statusLabels';
import type { FoodOrder } from '@/features/checkout/types';

type Step = {
  label: string;
  /** When the order reached the step. Empty before that. */
  time: string;
  /** The order is at this step now. */
  isCurrent: boolean;
};

type TimeLog = NonNullable<FoodOrder['timeLogs']>[number];

/** The steps of an order. Those that it has reached have a time. */
export function timelineSteps({ orderType, timeLogs }: Pick<FoodOrder, 'orderType' | 'timeLogs'>): Step[] {
  const labels =
    orderType === 'pickup'
      ? ['Submitted', 'Accepted', 'Completed']
      : ['Submitted', 'Accepted', 'Picked', 'Completed'];
  const logs = withoutSchedule(timeLogs ?? []);
  const times = Object.fromEntries(logs.map(({ status, time }) => [foodTrackingLabels[status], time]));
  const current = foodTrackingLabels[logs.at(-1)?.status ?? ''];
  return labels.map((label) => ({
    label,
    time: times[label] ?? '',
    isCurrent: label === current && label !== 'Completed',
  }));
}

/** A scheduled order counts as submitted until its next status. */
function withoutSchedule(logs: TimeLog[]): TimeLog[] {
  if (logs[0]?.status !== 'scheduled') return logs;
  return logs.length > 1 ? logs.slice(1) : [{ ...logs[0], status: 'waiting_for_approval' }];
}
