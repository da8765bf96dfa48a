/** The wallet's own top-up, as the backend credits it. */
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

/** What opens the bank selection. */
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

/** Where the receipt leads. */
export type FpxOrderType = 'credit' | 'food' | 'express' | 'service' | 'billing' | 'ruvotandle';
