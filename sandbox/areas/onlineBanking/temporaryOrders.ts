import { roundToSen } from '@/core/utils/money';
import { tell } from '../../core/realtime';
import { type Item, Records } from '../../core/records';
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

/** An order that was checked and priced. It becomes real when the bank has the customer's money. */
export type TemporaryOrder = Item & {
  userId: number;
  product: Product;
  /** As the app would send it. */
  order: object;
  amount: number;
  /** "undecided" is what the bank never decides. */
  status: 'unpaid' | 'pending' | 'undecided' | 'paid';
};

export const temporaryOrders = new Records<TemporaryOrder>('temporaryOrders');

temporaryOrders.otherSide = {
  next: ({ status }) => (status === 'pending' ? { status: 'paid' } : undefined),
  after(order, before) {
    if (order.status === 'paid' && before.status !== 'paid') makeOrder(order);
  },
};

function offerOf({ product, order, userId }: Pick<TemporaryOrder, 'product' | 'order' | 'userId'>): Offer {
  const makeOffer = sellers.get(product) ?? refuse('This cannot be paid by online banking.');
  return makeOffer(order as never, userId);
}

export function keepOrder(product: Product, order: object, userId: number): TemporaryOrder {
  const amount = roundToSen(offerOf({ product, order, userId }).price());
  return temporaryOrders.add({ userId, product, order, amount, status: 'unpaid' });
}

/** If the order is no longer possible, the money goes to the wallet. */
function makeOrder(paid: TemporaryOrder): void {
  const { userId, amount } = paid;
  try {
    const offer = offerOf(paid);
    if (roundToSen(offer.price()) !== amount) refuse('The price has changed.');
    announce(paid, offer.make());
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
