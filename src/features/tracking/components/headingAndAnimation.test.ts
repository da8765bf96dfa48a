/*
 * Checks the translation key and the animation chosen for an order status; the translator used
 * here returns its key unchanged.
 */
import { getAnimationSource, getHeadingText } from './headingAndAnimation';

// Capitals matter for the heading only: 'DELIVERED' gets the fallback heading but still the
// delivered animation.
test.each([
  ['scheduled', 'status_scheduled', 'waiting'],
  ['waiting_for_approval', 'status_waiting', 'waiting'],
  ['accepted', 'status_preparing', 'preparing'],
  ['rider_accepted', 'status_preparing', 'preparing'],
  ['rider_picked', 'status_rider_picked', 'waiting'],
  ['delivered', 'status_delivered', 'delivered'],
  ['DELIVERED', 'status_tracking', 'delivered'],
])('an order that is %s has the heading %s and the animation %s', (status, heading, animation) => {
  expect(getHeadingText(status, (key) => key)).toBe(`trackOrder.${heading}`);
  expect(getAnimationSource(status)).toBe(animation);
});
