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
  convertedAmount?: number | null;
  convertedCurrency?: string | null;
  /** What a game gives for it. */
  text?: string | null;
};

export type GameAccountField = { name: string; type: 'number' | 'string' };

export type BillingProductInfo = {
  code: string;
  name: string;
  img_src: string;
  /** Can be bought only while this is "AVAILABLE". */
  status: string;
  validator: { min_length: number; max_length: number; min_amount: number; max_amount: number };
  denomination_options?: DenominationOption[] | null;
  fields?: GameAccountField[] | null;
};

/** What a provider sells. */
export type BillingProduct = {
  info: BillingProductInfo;
  /** Ringgit, added to each purchase. */
  convenienceFee: number;
  /** The customer's own number or account, as the backend knows it. */
  userNumber?: string | null;
};

/** How to ask for a product. */
export type ProductSource = { isGameTopup: boolean; providerCode: string };

/** The reply. Amounts may come as text. */
export type BillingProductDetails = {
  userNumber?: string | null;
  convenienceFee?: number | string | null;
  info?: BillingProductInfo | null;
};

export type DataPackage = { amount: number; description: string };

/** What the backend says about the account of a bill. */
export type BillDetails = {
  message?: string | null;
  customer_name?: string | null;
  outstanding?: number | string | null;
  accountNumber?: string | null;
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
  imageUrl?: string | null;
  countryIcon?: string | null;
  dateAdded: string;
  /** Without the fee. */
  amount: number;
  convenienceFee: number;
  paymentTypeName: string;
  phoneNumber?: string | null;
  canRequestEinvoice?: boolean | number | null;
};
