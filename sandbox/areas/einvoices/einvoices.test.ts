/** @jest-environment node */
import type { PagedRecords } from '@/core/api/types';
import type { EinvoiceRecord } from '@/features/orders/einvoiceApi';
import { openTestClient } from '../../testClient';
import { orders } from '../foodOrders/orders';
import { parcels } from '../parcels/parcels';

let client: Awaited<ReturnType<typeof openTestClient>>;
beforeAll(async () => {
  client = await openTestClient();
});
afterAll(() => client.close());

test('an order gets one e-invoice, which waits until it is issued', async () => {
  const { id: userId, 'auth-token': token } = await client.newCustomer({ like: 7 });
  const ask = (orderType: string, orderId: number, fields: object = {}) => {
    const body = { orderType, orderId, userId, tin: 'C1', ...fields };
    return client.call('POST /customer/einvoice/create', body, token);
  };
  const list = async (status: string, startDate: string | null = null) => {
    const body = { status, startDate, endDate: null };
    const { data } = await client.call(`POST /customer/einvoice/record/byuserId/${userId}/1`, body, token);
    return data as PagedRecords<EinvoiceRecord>;
  };
  const food = orders.all(userId).find(({ canRequestEinvoice }) => canRequestEinvoice);
  const parcel = parcels.all(userId).find(({ canRequestEinvoice }) => canRequestEinvoice);
  if (!food || !parcel) throw new Error('There is nothing to ask an invoice for');

  expect(await list('all')).toMatchObject({ pageNo: 1, total: 4 });
  expect(await ask('food', food.id, { tin: '' })).toMatchObject({ status: 'ERROR' });
  expect(await ask('food', food.id)).toMatchObject({ status: 'OK' });
  expect(await ask('food', food.id)).toMatchObject({ status: 'ERROR' });
  expect(await ask('parcel', parcel.orderId)).toMatchObject({ status: 'OK' });
  expect(await ask('constructor', food.id)).toMatchObject({ status: 'ERROR' });

  const today = new Date().toISOString().slice(0, 10);
  const { records } = await list('pending', today);
  expect(records).toMatchObject([
    { orderId: parcel.orderId, parcelTotalPrice: parcel.totalPrice },
    { orderId: food.id, totalPrice: food.totalPayable, invoiceUrl: null },
  ]);
  await client.command(`POST /einvoices/${records[1].id}`, { status: 'uploaded' });
  const issued = await list('uploaded', today);
  expect(issued.records).toMatchObject([
    { orderId: food.id, invoiceUrl: expect.stringMatching(`^http.*order=${food.id}&`) },
  ]);
});
