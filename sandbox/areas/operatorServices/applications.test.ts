/** @jest-environment node */
import { openTestClient } from '../../testClient';
import { type Booking, bookings } from '../bookings/bookings';

let client: Awaited<ReturnType<typeof openTestClient>>;
beforeAll(async () => {
  client = await openTestClient();
});
afterAll(() => client.close());

test('a complete application is worked on, and ends with a voucher that the wallet takes once', async () => {
  const { id: userId, 'auth-token': token } = await client.newCustomer();
  const apply = (answers: object) => {
    // The route expects a list of named answers, not an object.
    const formData = Object.entries(answers).map(([name, value]) => ({ name, value }));
    const application = { serviceId: 3, formData };
    return client.call('POST /service/provider/zavitoServices/apply', application, token);
  };
  const form = new FormData();
  // The upload comes first because a file answer must name a file that the server keeps.
  form.append('files', new File(['policy'], 'My policy.pdf', { type: 'application/pdf' }));
  const upload = await fetch(`${client.url}/v1/files/upload/multiple/file/service/zavito/3`, {
    method: 'POST',
    headers: { authorization: `Bearer ${token}` },
    body: form,
  });
  const [{ filePath: policy }] = (await upload.json()).data.files;

  const answers = { plate: 'VAB 1234', state: 'johor', signature: 'Aina' };
  // The later `state` overrides the one in `answers`, leaving a required field empty.
  expect(await apply({ ...answers, state: '' })).toMatchObject({
    status: 'ERROR',
    message: '"Where is the car registered?" is missing.',
  });
  // This path was never uploaded, so the answer is refused although it is filled in.
  expect(await apply({ ...answers, policy: 'file:///policy.pdf' })).toMatchObject({ status: 'ERROR' });
  // Answers are checked before a booking is added, so the two refusals leave nothing behind.
  expect(bookings.all(userId)).toEqual([]);
  expect(await apply({ ...answers, policy })).toMatchObject({ status: 'OK' });

  const [{ id }] = bookings.all(userId);
  const move = (status: string) => client.command<Booking>(`POST /bookings/${id}`, { status });
  expect(await move('processing')).toMatchObject({ isZavitoService: 1, voucherCode: null });
  // The voucher is created in the hook that runs after the change to completed, and the command's
  // reply already contains its code.
  const { voucherCode } = await move('completed');
  const redeem = () =>
    client.call('POST /payments/wallet/rechargeWalletByVoucherCode', { userId, voucherCode }, token);
  expect(await redeem()).toMatchObject({ status: 'OK', data: { amount: 20 } });
  // The same code fails the second time, so the reward of 20 is paid once.
  expect(await redeem()).toMatchObject({ status: 'ERROR' });
});
