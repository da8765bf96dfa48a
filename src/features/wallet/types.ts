/** The credit of a top-up, as the backend records it. */
export type TopupTransaction = {
  user_id: number;
  payment_method_id: 2;
  order_id: null;
  status: 'succeed';
  type: 'credit';
  error_message: 'Payment is done by user';
  paymentMethod: string;
  /** Missing in an order that is paid at a bank. */
  paymentKey?: string;
  amount: number;
};

/** An order that the backend makes when the customer has paid at the bank. */
export type FpxTempOrder = {
  metaData: {
    order_type: 'wallet' | 'food' | 'parcel' | 'provider_booking' | 'billing' | 'ruvotandle';
    order_id?: number | null;
    /** What the app would send to order it directly. JSON text, but for "ruvotandle". */
    orderData: string | object;
  };
};

/** What the receipt of a bank payment leads to. */
export type FpxOrderType = 'credit' | 'food' | 'express' | 'service' | 'billing' | 'ruvotandle';

export type FpxBankSelectionParams = {
  /** Names the temporary order. */
  sellerOrderNo: string;
  amount: number;
  buyerName: string;
  buyerEmail: string;
  productDesc: string;
  callbackRoute: 'FpxPaymentReceipt';
  confirmParams: { orderType: FpxOrderType };
};

/** What became of a payment at a bank. */
export type FpxResult = {
  /** Year to second, 14 digits. */
  transactionDate?: string;
  amount: string | number;
  sellerOrderNo?: string;
  fpxTransactionId?: string;
  buyerBankId?: string;
  transactionStatus: string;
  transactionStatusDescription?: string;
  /** "00" is approved. */
  responseCode?: string;
};
