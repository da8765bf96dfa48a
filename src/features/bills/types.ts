/** A destination of international top-ups. */
export type BillingCountry = {
  id: number;
  name: string;
  imageURL: string;
  /** Without a plus. */
  phoneCode: number;
  /** Of the country's top-up product. */
  code: string;
};

/** Sells top-ups, or takes bills. */
export type BillingProvider = { id: number; code: string; name: string; imageUrl: string };

type DenominationOption = {
  amount: number;
  /** In the money of the country that it goes to. */
  convertedAmount?: number;
  convertedCurrency?: string;
  /** What a game gives for it. */
  text?: string;
};

export type GameAccountField = { name: string; type: 'number' | 'string' };

export type BillingProductInfo = {
  code: string;
  name: string;
  img_src: string;
  /** Can be bought only while this is "AVAILABLE". */
  status: string;
  validator: { min_length: number; max_length: number; min_amount: number; max_amount: number };
  denomination_options?: DenominationOption[];
  fields?: GameAccountField[];
};

export type BillingProductDetails = {
  /** Fills the number field. */
  userNumber?: string | null;
  convenienceFee: number;
  info?: BillingProductInfo;
};

export type DataPackage = { amount: number; description: string };

/** What the backend says about the account of a bill. */
export type BillDetails = {
  message?: string;
  customer_name?: string;
  outstanding?: number | string;
  accountNumber?: string;
};

/** What is bought, without the payment. */
export type BillingPaymentRequest = {
  userId: number;
  /** With the fee. */
  amount: number;
  convenienceFee: number;
  providerCode: string;
  /** The package, for mobile data. */
  other_param?: string;
  /** Number of the phone or of the bill's account. */
  phoneNumber: string | null;
  /** The account of a game. */
  data?: string;
  paymentTypeId: number;
  paymentTypeName: string;
  convertedAmount?: number | null;
  paymentKey?: string;
};

/** A purchase in the history. */
export type BillingTransaction = {
  id: number;
  transactionType: string;
  status: string;
  name: string;
  imageUrl?: string;
  countryIcon?: string;
  dateAdded: string;
  /** Without the fee. */
  amount: number;
  convenienceFee: number;
  paymentTypeName: string;
  phoneNumber?: string | null;
  canRequestEinvoice?: boolean | number;
};
