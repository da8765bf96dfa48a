import type { EinvoiceRecord, InvoicedOrderType } from '@/features/orders/einvoiceApi';
import { type Item, Records } from '../../core/records';
import { refuse } from '../../core/refusals';
import { purchases } from '../bills/purchases';
import { bookings } from '../bookings/bookings';
import { orders } from '../foodOrders/orders';
import { parcels } from '../parcels/parcels';
import { restaurants } from '../restaurants/restaurants';

export type Einvoice = Item & EinvoiceRecord & { userId: number };

export const einvoices = new Records<Einvoice>('einvoices');

/** After a while the invoice is issued with its document. */
einvoices.otherSide = {
  next: ({ status }) => (status === 'pending' ? { status: 'uploaded' } : undefined),
  after(invoice, before) {
    if (invoice.status === before.status) return;
    einvoices.change(invoice.id, { invoiceUrl: documentOf(invoice) });
  },
};

export function documentOf({ orderId, ...invoice }: Omit<EinvoiceRecord, 'id' | 'invoiceUrl'>): string {
  const { totalPrice, parcelTotalPrice, otaTotalPrice, serviceTotalPrice } = invoice;
  const total = totalPrice ?? parcelTotalPrice ?? otaTotalPrice ?? serviceTotalPrice;
  return `/pages/invoice.html?order=${orderId}&total=${total}`;
}

type Bill = Omit<EinvoiceRecord, 'id' | 'orderId' | 'orderType' | 'status' | 'dateAdded' | 'invoiceUrl'>;

/** The contents of an order's invoice. Each order can have only one. */
export const bills = {
  food(orderId, userId) {
    const order = orders.get(orderId, userId);
    markAsBilled(orders, order);
    const { name: restaurantName, address } = restaurants.get(order.restaurantId, userId);
    const totalItems = order.lines.reduce((sum, { quantity }) => sum + quantity, 0);
    return { restaurantName, address, totalItems, totalPrice: order.totalPayable };
  },
  parcel(orderId, userId) {
    const parcel = parcels.all(userId).find((parcel) => parcel.orderId === orderId);
    if (!parcel) refuse('Sorry, this could not be found.');
    markAsBilled(parcels, parcel);
    const { senderAddress, recipientAddress, totalPrice: parcelTotalPrice } = parcel;
    return { senderAddress, recipientAddress, totalItems: 1, parcelTotalPrice };
  },
  provider(orderId, userId) {
    const booking = bookings.get(orderId, userId);
    markAsBilled(bookings, booking);
    const { serviceName, providerName, address: serviceAddress, totalPayable: serviceTotalPrice } = booking;
    return { serviceName, providerName, serviceAddress, serviceTotalPrice };
  },
  billing(orderId, userId) {
    const purchase = purchases.get(orderId, userId);
    markAsBilled(purchases, purchase);
    const { name: otaProviderName, amount, convenienceFee } = purchase;
    return { otaProviderName, otaTotalPrice: amount + convenienceFee };
  },
} satisfies { [Type in InvoicedOrderType]?: (orderId: number, userId: number) => Bill };

function markAsBilled<Order extends Item & { canRequestEinvoice?: number | boolean | null }>(
  records: Records<Order>,
  { id, canRequestEinvoice }: Order,
): void {
  if (!canRequestEinvoice) refuse("You can't ask for an e-invoice for this order.");
  records.change(id, { canRequestEinvoice: 0 } as Partial<Order>);
}
