/** A paid top-up, to be credited to the wallet. */
export type TopupTransaction = {
  user_id: number;
  payment_method_id: 2;
  order_id: null;
  status: 'succeed';
  type: 'credit';
  error_message: 'Payment is done by user';
  paymentMethod: string;
  /** Missing when it is paid at a bank. */
  paymentKey?: string;
  amount: number;
};
