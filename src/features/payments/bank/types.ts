/** An order that the backend makes once the customer has paid at the bank. */
export type FpxTempOrder = {
  metaData: {
    order_type: 'wallet' | 'food' | 'parcel' | 'provider_booking' | 'billing' | 'ruvotandle';
    order_id?: number | null;
    /** What the app would send to order directly, as JSON text except for "ruvotandle". */
    orderData: string | object;
  };
};

/** What was paid at the bank. Decides where the receipt leads. */
export type FpxOrderType = 'credit' | 'food' | 'express' | 'service' | 'billing' | 'ruvotandle';

export type FpxBankSelectionParams = {
  /** Number of the temporary order. */
  sellerOrderNo: string;
  amount: number;
  buyerName: string;
  buyerEmail: string;
  productDesc: string;
  callbackRoute: 'FpxPaymentReceipt';
  confirmParams: { orderType: FpxOrderType };
};

/** The result of a payment at a bank. */
export type FpxResult = {
  /** Year to second in 14 digits. */
  transactionDate?: string;
  amount: string | number;
  sellerOrderNo?: string;
  fpxTransactionId?: string;
  buyerBankId?: string;
  transactionStatus: string;
  transactionStatusDescription?: string;
  /** "00" means approved. */
  responseCode?: string;
};
