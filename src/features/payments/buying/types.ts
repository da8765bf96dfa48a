import type { Refusal } from '@/core/api/Refusal';
import type { User } from '@/core/store/records';
import type { FpxBankSelectionParams } from '../bank/types';
import type { KeptPurchase, Subject } from '../earlier/keptPurchases';
import type { AnyPurchase, Unpaid } from '../purchaseKinds';
import type { Sale } from '../Sale';

/** What it takes to send a purchase, even when its checkout is not open. */
export type Sending<Purchase extends AnyPurchase> = { sale: Sale<Purchase>; user: User };

/** One press on a checkout's button. */
export type CheckoutPress<Purchase extends AnyPurchase> = Sending<Purchase> & {
  subject: Subject;
  /** What is bought, as Apple Pay and the bank show it. */
  labels: { applePay: string; bank: string };
  /** Whether the customer still looks at the checkout. If not, nothing may be paid. */
  isInFront(): boolean;
};

/** What the customer wants to buy, and how they pay. */
export type Payment<Purchase extends AnyPurchase> = {
  /** Code of the payment method. */
  method: string;
  purchase: Unpaid<Purchase>;
  /**
   * Called last before the money is taken. Resolves with the ringgit to charge, rounded to the sen, or with null
   * when the customer must look at the page again.
   */
  confirmPrice(): Promise<number | null>;
};

/** A question about a purchase that may be paid already. */
export type PaidQuestion = Pick<KeptPurchase, 'id' | 'amount' | 'subject' | 'isBoughtAgain' | 'isRetried'> & {
  /** Whether the customer has certainly paid. */
  isCertain: boolean;
  /** Whether the time that they wanted it for has passed. */
  isTooLate?: boolean;
  /** What the customer is about to buy, if they have pressed for it. */
  wanted?: Subject;
};

/** What a press may have to ask first. Null and false mean that the customer has just closed the question. */
export type Questions = {
  aboutPaid(question: PaidQuestion): Promise<'finish' | 'payAgain' | null>;
  /** Whether to go on although these may still arrive. */
  toOrderAgain(late: Subject[]): Promise<boolean>;
  /** Whether to pay once more for what was refused for this reason and refunded. */
  toPayAgain(reason: string): Promise<boolean>;
};

export type PaymentStep = 'preparation' | 'intent' | 'cardSetup' | 'card' | 'platformPay' | 'tempOrder';

/** Nothing was paid. */
export type EarlyEnding =
  | { end: 'failed'; step: PaymentStep; failure: unknown }
  /** The payment sheet reports a failure, and nobody can tell whether the money was taken all the same. */
  | { end: 'maybePaid' }
  /** Points or vouchers cover everything, so there is nothing to pay by card or at a bank. */
  | { end: 'nothingToPay' }
  /** The customer has gone elsewhere. */
  | { end: 'left' }
  /** The customer knows why. */
  | { end: 'stopped' };

export type BoughtEnding<Purchase> = {
  end: 'bought';
  kept: KeptPurchase<Purchase>;
  id: number | undefined;
  /** The backend's message when this was bought before and the money is back. */
  refund?: string;
  /** Whether it has been delivered, cancelled or refused since. */
  isOver?: boolean;
};

export type Ending<Purchase> =
  | EarlyEnding
  | BoughtEnding<Purchase>
  | { end: 'atBank'; kept: KeptPurchase<Purchase>; bankSelection: FpxBankSelectionParams }
  /** Not bought, and the money is back. */
  | { end: 'refunded'; kept: KeptPurchase<Purchase>; message: string }
  /** Not bought. Money that was paid before is still to be refunded. */
  | { end: 'refused'; kept: KeptPurchase<Purchase>; failure: Refusal }
  /** Nobody knows whether it was bought. */
  | { end: 'unanswered'; kept: KeptPurchase<Purchase>; failure: unknown };
