/** Topic of alerts that only hold until the order's next step, such as an offer to cancel it. */
export const orderStep = (orderId: number) => `step of order ${orderId}`;
