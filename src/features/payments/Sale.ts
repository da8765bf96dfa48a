import type { ApiResponse } from '@/core/api/types';
import type { AnyPurchase, PurchaseKind } from './purchaseKinds';

/** What the backend may say about a purchase that it has made. */
export type Bought = { id?: number; parcelId?: number; code?: string; message?: string };

/**
 * Something that the app sells. A purchase may be sent or found after a restart, when its checkout is not open, so
 * everything here comes from the purchase itself.
 */
export type Sale<Purchase extends AnyPurchase, Kind extends PurchaseKind = PurchaseKind> = {
  kind: Kind;
  /** Sends the purchase to the backend. */
  request(purchase: Purchase): Promise<ApiResponse<Bought | null>>;
  /** Finds a purchase whose answer got lost. */
  search: {
    /** Ids of all that the customer has bought there and that could be this purchase, also of what has ended. */
    list(purchase: Purchase): Promise<number[]>;
    /** Whether a new one in the list is this purchase, if the list itself cannot tell. */
    isSame?(id: number, purchase: Purchase): Promise<boolean>;
    /**
     * Whether the time, the address and the like of one are those of this purchase, each by itself. Decides when it
     * could be several purchases. The backend may write them in another way, so nothing is missed because of them.
     * `address` is that of the subject.
     */
    compare?(id: number, purchase: Purchase, address?: string): Promise<boolean[]>;
    /** Whether one is over. Who then buys the same thing wants another one. */
    hasEnded?(id: number): Promise<boolean>;
  };
  /** Whether the courier will ask for cash, for what can be bought only once. Then a bank was paid in vain. */
  isDueInCash?(purchase: Purchase): Promise<boolean>;
  /** When the customer wants it, if they have chosen a time. NaN for now. */
  timeOf?(purchase: Purchase): number;
  /** After every purchase: for caches and marks. */
  onBought?(purchase: Purchase, id: number | undefined): void | Promise<void>;
};

/** Whether the time that the customer has chosen had passed by then. */
export const isTooLate = <Purchase extends AnyPurchase>(
  { timeOf }: Pick<Sale<Purchase>, 'timeOf'>,
  purchase: Purchase,
  by = Date.now(),
) => timeOf !== undefined && timeOf(purchase) < by;
