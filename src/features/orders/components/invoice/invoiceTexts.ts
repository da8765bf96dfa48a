import type { EinvoiceRecord } from '../../einvoiceApi';

type Texts = { title: string; line: string; amount: number; items: string };

/** The texts of an `InvoiceCard`. */
export function invoiceTexts(invoice: EinvoiceRecord): Texts {
  const { totalPrice, restaurantName, address, totalItems } = invoice;
  const items = totalItems ? `(${totalItems} ${totalItems === 1 ? 'item' : 'items'})` : '';
  switch (invoice.orderType) {
    case 'billing':
      return {
        title: invoice.otaProviderName || 'Billing Transaction',
        line: 'Billing Transaction',
        amount: invoice.otaTotalPrice ?? 0,
        items: '',
      };
    case 'provider':
      return {
        title: invoice.serviceName || invoice.providerName || 'Service Booking',
        line: invoice.serviceAddress ?? '',
        amount: invoice.serviceTotalPrice ?? 0,
        items: '',
      };
    case 'parcel':
      return {
        title: restaurantName || 'Zavito Express',
        line: invoice.senderAddress || invoice.recipientAddress || address || '',
        amount: invoice.parcelTotalPrice || totalPrice || 0,
        items,
      };
    default:
      return { title: restaurantName || 'N/A', line: address ?? '', amount: totalPrice ?? 0, items };
  }
}
