import { roundToSen } from '@/core/utils/money';
import { tell } from '../../core/realtime';
import { newId } from '../../core/records';
import { Refusal, refuse } from '../../core/refusals';
import type { Offer } from '../cardPayments';
import { payIntoWallet } from '../wallet/ledger';

/** The app's names for what it sells. */
export type Product = 'wallet' | 'food' | 'parcel' | 'provider_booking' | 'billing' | 'ruvotandle';

type MakeOffer<Order> = (order: Order, userId: number) => Offer;

const sellers = new Map<Product, MakeOffer<never>>();

/** Makes a product payable at a bank. `makeOffer` gets what the app would send to order it directly. */
export function sellAtBank<Order>(product: Product, makeOffer: MakeOffer<Order>): void {
  sellers.set(product, makeOffer);
}

/** An order that was checked and priced. It becomes real when the customer has paid at the bank. */
type TemporaryOrder = {
  id: number;
  userId: number;
  product: Product;
  offer: Offer;
  amount: number;
  isPaid: boolean;
};

const temporaryOrders = new Map<number, TemporaryOrder>();

export function keepOrder(product: Product, order: object, userId: number): TemporaryOrder {
  const makeOffer = sellers.get(product) ?? refuse('This cannot be paid by online banking.');
  const offer = makeOffer(order as never, userId);
  const kept = { id: newId(), userId, product, offer, amount: roundToSen(offer.price()), isPaid: false };
  temporaryOrders.set(kept.id, kept);
  return kept;
}

export function keptOrder(id: number | string): TemporaryOrder {
  return temporaryOrders.get(Number(id)) ?? refuse('This payment does not exist.');
}

/** Makes the order, but only once. If that is no longer possible, the money goes to the wallet. */
export function takePayment(order: TemporaryOrder): void {
  const { userId, offer, amount } = order;
  if (order.isPaid) return;
  order.isPaid = true;
  try {
    if (roundToSen(offer.price()) !== amount) refuse('The price has changed.');
    announce(order, offer.make());
  } catch (error) {
    if (!(error instanceof Refusal)) throw error;
    payIntoWallet(userId, amount, { messageForAdmin: `${error.message} Your payment is in your wallet.` });
  }
}

const ANNOUNCED: Partial<Record<Product, string>> = { food: 'order', wallet: 'wallet', parcel: 'parcel' };

/** Tells the app, which has not sent an order itself. */
function announce({ id, userId, product }: TemporaryOrder, bought: { id: number; restaurantId?: number }) {
  if (!ANNOUNCED[product]) return;
  tell(userId, {
    event_name: 'ORDER_PAYMENT_SUCCESS',
    payment_order_type: ANNOUNCED[product],
    restaurant_id: bought.restaurantId,
    orderId: bought.id,
    razorPayOrderId: String(id),
  });
  if (product === 'food') tell(userId, { event_name: 'ORDER_CREATED', order_id: bought.id });
}
