/** The phone has not opened its sheet for a payment. The message tells the customer what to do. */
export class PaymentNotOpened extends Error {}
