// Topics of alerts about an order.

/** For what only holds until the order's next step, such as an offer to cancel it. */
export const orderStep = (orderId: number) => `step of order ${orderId}`;

export const removedDishes = (orderId: number | string) => `dishes removed from order ${orderId}`;

/** A parcel has its tracking number. */
export const cancellationOf = (orderId: number | string) => `cancellation of order ${orderId}`;
