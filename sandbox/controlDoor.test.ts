/** @jest-environment node */
import fastify from 'fastify';
import { openControlDoor } from './core/controlDoor';
import { openTestClient } from './testClient';

let client: Awaited<ReturnType<typeof openTestClient>>;
beforeAll(async () => {
  client = await openTestClient();
});
afterAll(() => client.close());

test('a forced failure changes the next matching reply of one customer', async () => {
  const me = await client.newCustomer({ name: 'Me' });
  const other = await client.newCustomer();
  const rename = ({ id, 'auth-token': token }: typeof me, name: string) =>
    client.call('POST /customer/update', { id, name }, token);
  const nameOfMe = async () =>
    (await client.call(`GET /customer/${me.id}`, undefined, me['auth-token'])).data;
  const next = (change: object) =>
    client.command('POST /next', { path: '/customer/update', userId: me.id, ...change });

  await next({ status: 503 });
  expect(await rename(other, 'Other')).toMatchObject({ status: 'OK' });
  expect(await rename(me, 'Refused')).toMatchObject({ httpStatus: 503, status: 'ERROR' });
  expect(await nameOfMe()).toMatchObject({ name: 'Me' });

  await next({ lose: true });
  await expect(rename(me, 'Done')).rejects.toThrow();
  expect(await nameOfMe()).toMatchObject({ name: 'Done' });
  expect(await rename(me, 'Me again')).toMatchObject({ status: 'OK' });
});

test('a shared record changes for one customer alone', async () => {
  const me = await client.newCustomer();
  const other = await client.newCustomer();
  const limits = async ({ 'auth-token': token }: typeof me) =>
    (await client.call('POST /settings/userSettings', {}, token)).data;

  await client.command('POST /settings/1', { userId: me.id, settings: { allowedDeliveryRangeInKM: 3 } });
  expect(await limits(me)).toMatchObject({
    settings: { allowedDeliveryRangeInKM: 3, maxRestaurantCoverageInKM: 10 },
  });
  expect(await limits(other)).toMatchObject({ settings: { allowedDeliveryRangeInKM: 5 } });
});

test.each([
  ['GET', '/requests', '127.0.0.1', 200],
  ['GET', '/requests', '::ffff:127.0.0.1', 200],
  ['GET', '/requests', '192.168.1.30', 403],
  ['POST', '/identity', '192.168.1.30', 200],
] as const)('%s %s from %s is answered with status %i', async (method, call, remoteAddress, status) => {
  const app = fastify();
  openControlDoor(app);
  const reply = await app.inject({ method, url: `/__sandbox${call}`, remoteAddress });
  expect(reply.statusCode).toBe(status);
});
