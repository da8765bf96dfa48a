/**
 * Chooses the heading and the animation for an order status from two tables, with a fallback for a
 * status that a table lacks.
 */
const HEADINGS = {
  scheduled: 'trackOrder.status_scheduled',
  waiting_for_approval: 'trackOrder.status_waiting',
  accepted: 'trackOrder.status_preparing',
  rider_accepted: 'trackOrder.status_preparing',
  rider_picked: 'trackOrder.status_rider_picked',
  delivered: 'trackOrder.status_delivered',
} as const;

type HeadingKey = (typeof HEADINGS)[keyof typeof HEADINGS] | 'trackOrder.status_tracking';

/** Heading of `StatusView`. */
export function getHeadingText(status: string, translate: (key: HeadingKey) => string): string {
  // The wider type lets any string be looked up and makes a missing heading show as undefined,
  // which the fallback then covers.
  const headings: Record<string, HeadingKey | undefined> = HEADINGS;
  return translate(headings[status] ?? 'trackOrder.status_tracking');
}

type TrackingAnimation = 'waiting' | 'preparing' | 'delivered';

const ANIMATIONS: Record<string, TrackingAnimation | undefined> = {
  accepted: 'preparing',
  rider_accepted: 'preparing',
  delivered: 'delivered',
};

/** Animation above the heading. */
export function getAnimationSource(status: string | null | undefined): TrackingAnimation {
  // Lower case comes first, so 'DELIVERED' finds 'delivered'; a null status ends as 'waiting'.
  return ANIMATIONS[status?.toLowerCase() ?? ''] ?? 'waiting';
}
