import type { Refusal } from '@/core/api/Refusal';
import type { ApiResponse } from '@/core/api/types';
import type { User } from '@/core/store/records';
import type { FpxBankSelectionParams } from '../../types';
import type { KeptPurchase, Subject } from './keptPurchases';
import type { Body, PurchaseKind, Unpaid } from './purchaseKinds';

/** What the backend may say about a purchase that it has made. */
export type Bought = { id?: number; parcelId?: number; code?: string; message?: string };

export type Sale<Purchase extends Body> = {
  kind: PurchaseKind;
  /** Sends the purchase to the backend. A paid one may be sent again later, so everything comes from it. */
  request(purchase: Purchase): Promise<ApiResponse<Bought | null>>;
  /** Finds a purchase whose answer got lost. */
  search: {
    /** Ids of all that the customer has bought there and that could be this purchase. */
    list(purchase: Purchase): Promise<number[]>;
    /** Whether a new one in the list is this purchase, if the list itself cannot tell. */
    isSame?(id: number, purchase: Purchase): Promise<boolean>;
    /** Whether one is over. Who then buys the same thing wants another one. */
    hasEnded?(id: number): Promise<boolean>;
  };
  /** What is bought, as Apple Pay and the bank show it. */
  labels: { applePay: string; bank: string };
  /** After every purchase, even when the customer has left the checkout: for caches and marks. */
  onBought?(purchase: Purchase, id: number | undefined): void | Promise<void>;
};

/** One press on a checkout's button, once its earlier payments are settled. */
export type CheckoutPress<Purchase extends Body> = {
  sale: Sale<Purchase>;
  subject: Subject;
  user: User;
  /** Whether the customer still looks at the checkout. If not, nothing may be paid. */
  isInFront(): boolean;
};

/** What it takes to send a purchase, even when its checkout is not open. */
export type Sending<Purchase extends Body> = Pick<CheckoutPress<Purchase>, 'user'> & {
  /** `search` is for what the backend would sell twice although it can be bought only once. */
  sale: Pick<Sale<Purchase>, 'request'> & Partial<Pick<Sale<Purchase>, 'search'>>;
};

/** How the customer pays. */
export type Payment<Purchase extends Body> = {
  /** Code of the payment method. */
  method: string;
  /** Ringgit, rounded to the sen. The same number is shown, charged and sent. */
  amount: number;
  purchase: Unpaid<Purchase>;
};

export type PaymentStep = 'preparation' | 'intent' | 'cardSetup' | 'card' | 'platformPay' | 'tempOrder';

export type Ending<Purchase> =
  /** `refund` is the backend's message when this was bought before and the money is back. */
  | { end: 'bought'; kept: KeptPurchase<Purchase>; id: number | undefined; refund?: string }
  | { end: 'atBank'; kept: KeptPurchase<Purchase>; bankSelection: FpxBankSelectionParams }
  /** Not bought, and the money is back. */
  | { end: 'refunded'; message: string }
  /** Not bought. Money that was paid before is still to be refunded. */
  | { end: 'refused'; failure: Refusal }
  /** Nobody knows whether it was bought. */
  | { end: 'unanswered'; kept: KeptPurchase<Purchase>; failure: unknown }
  /** Not paid. */
  | { end: 'failed'; step: PaymentStep; failure: unknown }
  /** Points or vouchers cover everything, so there is nothing to pay by card or at a bank. */
  | { end: 'nothingToPay' }
  /** The customer has gone elsewhere. */
  | { end: 'left' };
