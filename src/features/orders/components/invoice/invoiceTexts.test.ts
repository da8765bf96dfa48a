import type { EinvoiceRecord } from '../../einvoiceApi';
import { invoiceTexts } from './invoiceTexts';

test.each<[Partial<EinvoiceRecord>, ReturnType<typeof invoiceTexts>]>([
  [
    { orderType: 'food', restaurantName: 'Warung', address: 'Jalan 1', totalPrice: 9.5, totalItems: 1 },
    { title: 'Warung', line: 'Jalan 1', amount: 9.5, items: '(1 item)' },
  ],
  [
    { orderType: 'food', totalItems: 0 },
    { title: 'N/A', line: '', amount: 0, items: '' },
  ],
  [
    { orderType: 'parcel', parcelTotalPrice: 0, totalPrice: 7, recipientAddress: 'Jalan 2', totalItems: 2 },
    { title: 'Zavito Express', line: 'Jalan 2', amount: 7, items: '(2 items)' },
  ],
  [
    { orderType: 'billing', otaTotalPrice: 30.5, totalItems: 1 },
    { title: 'Billing Transaction', line: 'Billing Transaction', amount: 30.5, items: '' },
  ],
  [
    { orderType: 'provider', providerName: 'Rahman', serviceTotalPrice: 120 },
    { title: 'Rahman', line: '', amount: 120, items: '' },
  ],
])('%j', (invoice, texts) => {
  expect(invoiceTexts(invoice as EinvoiceRecord)).toEqual(texts);
});
