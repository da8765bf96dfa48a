/** Labels of the backend's status codes. Callers decide what to show for an unknown code. */
type Labels = Record<string, string | undefined>;

/** Food orders, on the cards of the orders tab. */
export const foodCardLabels: Labels = {
  waiting_for_approval: 'Submitted',
  scheduled: 'Scheduled',
  accepted: 'Order Accepted',
  rider_accepted: 'Rider Accepted',
  rider_picked: 'Picked',
  delivered: 'Completed',
  cancelled: 'Cancelled',
  rider_reminder: 'Rider Reminder',
  local: 'Not Submitted',
};

/** Food orders, in the timeline of the order's details. */
export const foodTimelineLabels: Labels = {
  local: 'Created',
  waiting_for_approval: 'Submitted',
  scheduled: 'Scheduled',
  accepted: 'Preparing',
  cancelled: 'Cancelled',
  rider_picked: 'Picked',
  delivered: 'Completed',
};

/** Food orders, as steps of the tracking timeline, which finds its steps by these texts. */
export const foodTrackingLabels: Labels = {
  waiting_for_approval: 'Submitted',
  scheduled: 'Scheduled',
  accepted: 'Accepted',
  rider_picked: 'Picked',
  delivered: 'Completed',
  cancelled: 'Cancelled',
};

/** Parcels, on the cards of the orders tab. */
export const parcelCardLabels: Labels = {
  pending: 'Order Placed',
  pickup_assigned: 'Courier Assigned',
  rider_accepted: 'Rider Accepted',
  picked_up: 'Picked',
  out_for_delivery: 'Out For Delivery',
  in_transit: 'In Transit',
  payment_pending: 'Payment Pending',
  failed_delivery: 'Delivery Failed',
  returned: 'Returned',
  delivered: 'Delivered',
};

/** Parcels, in the timeline of the parcel's details. */
export const parcelTimelineLabels: Labels = {
  pending: 'Submitted',
  pickup_assigned: 'Assigned',
  rider_accepted: 'Rider Accepted',
  picked_up: 'Picked',
  out_for_delivery: 'Picked',
  in_transit: 'In Transit',
  payment_pending: 'Payment Pending',
  failed_delivery: 'Delivery Failed',
  returned: 'Returned',
  delivered: 'Completed',
};

export const billingTopupTypeMap: Labels = {
  topup_prepaid: 'PREPAID TOPUP',
  topup_data: 'DATA TOPUP',
  bill_payment: 'BILL PAYMENT',
  topup_international: 'INTERNATIONAL TOPUP',
  topup_game: 'GAME TOPUP',
};

export const billingTopupStatusMap: Labels = {
  FAILED: 'Failed',
  PAYMENT_ACCEPTED: 'In Progress',
  REFUNDED: 'Refunded',
  SUCCESS: 'Success',
};
