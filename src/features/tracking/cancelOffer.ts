/**
 * The topic of alerts that let the customer cancel an order. They close when the restaurant accepts it.
 */
export const cancelOffer = (orderId: number) => `cancel order ${orderId}`;
