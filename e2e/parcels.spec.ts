/*
 * Follows parcels through cancelling, live tracking, the chat with the courier and the list of
 * parcels. openParcel picks a parcel by its status and hands back a function that opens the
 * screen, so a test can first change the parcel or queue a bad reply. After that, sandbox.change
 * plays the courier's side, and the screen that is open has to catch up without a reload. The last
 * test cuts the connection first, so that the list must learn of a change in another way.
 */
import type { Page } from '@playwright/test';
import type { RootRoutes } from '@/shell/navigation/rootRoutes';
import {
  doubleTap,
  expect,
  expectToast,
  homeTab,
  openAbove,
  openAs,
  openScreen,
  press,
  type Sandbox,
  test,
} from './sandbox';

/** Opens a screen about a parcel of a copy of Ben, whose first parcel is "pending". */
async function openParcel<Name extends 'OnDemandParcelDetails' | 'LiveTracking'>(
  page: Page,
  sandbox: Sandbox,
  name: Name,
  status: string,
) {
  const user = await sandbox.customer({ like: 8 });
  const rows = await sandbox.orders(user, 'active_with_parcel');
  // Rows without a parcelId are skipped. When no row fits, the empty object leaves both values
  // undefined instead of failing here.
  const { parcelId: id, trackingNumber } = rows.find((one) => one.parcelId && one.status === status) ?? {};
  await openAs(page, user);
  // The tracking is opened by tracking number, the details by parcel id. The cast is needed
  // because the compiler does not narrow a generic name by comparing it.
  const params = { id: name === 'LiveTracking' ? trackingNumber : id } as RootRoutes[Name];
  return { user, id, open: () => openScreen(page, name, params) };
}

test.describe('cancelling', () => {
  const cancel = (page: Page) => page.getByRole('button', { name: 'Cancel Order' });

  test('a parcel is cancelled once, also when the answer got lost', async ({ page, sandbox }) => {
    const { user, id, open } = await openParcel(page, sandbox, 'OnDemandParcelDetails', 'pending');
    await open();
    // The request arrives but its answer does not, so the app has to find out by itself that the
    // parcel is cancelled.
    await sandbox.next({ path: `/parcel/update/${id}`, userId: user.id, lose: true });
    await cancel(page).tap();
    await doubleTap(page.getByRole('button', { name: 'CONFIRM' }));
    await expectToast(page, 'Order cancelled successfully');
    await expect(homeTab(page)).toBeVisible();
    // One request in spite of the double tap and the lost answer: the app must neither send twice
    // nor try again blindly.
    expect(await sandbox.requests(user.id, `/parcel/update/${id}`)).toHaveLength(1);
  });

  test('a parcel that the courier has taken meanwhile is not', async ({ page, sandbox }) => {
    const { user, id, open } = await openParcel(page, sandbox, 'OnDemandParcelDetails', 'pending');
    await open();
    await cancel(page).tap();
    await sandbox.next({ path: `/parcel/update/${id}`, userId: user.id, status: 500 });
    await press(page, 'CONFIRM');
    await expectToast(page, 'Failed to cancel this order.');
    // The button has to vanish from the open screen, since a parcel that was picked up can't be
    // cancelled any more.
    await sandbox.change(`parcels/${id}`, { status: 'picked_up' });
    await expect(cancel(page)).toBeHidden();
  });
});

test('the tracking tells of new messages until they are read', async ({ page, sandbox }) => {
  const { user, open } = await openParcel(page, sandbox, 'LiveTracking', 'out_for_delivery');
  // Only the first load is refused, so "Retry" gets the real parcel.
  await sandbox.next({ path: '/parcel/trackingByNumber', userId: user.id, body: { status: 'ERROR' } });
  await open();
  await expect(page.getByText('Failed to load parcel details')).toBeVisible();
  await press(page, 'Retry');
  await press(page, /^3 NEW MESSAGES/);
  await expect(page.getByText('I will ring the bell in about ten minutes.')).toBeVisible();
  await press(page, 'Back');
  // Opening the chat counts as reading, so the button with the number must be gone on return.
  await expect(page.getByRole('button', { name: /NEW MESSAGE/ })).toBeHidden();
});

test('tracking and chat follow a parcel that another courier takes over', async ({ page, sandbox }) => {
  const { user, id, open } = await openParcel(page, sandbox, 'LiveTracking', 'out_for_delivery');
  // Sets the courier and the status in one change, so the app never sees the new courier with the
  // old status.
  const takeOver = (riderId: number, status: string) => sandbox.change(`parcels/${id}`, { riderId, status });
  await takeOver(1, 'rider_accepted');
  await open();
  await expect(page.getByText('Amir Hakim')).toBeVisible();
  await takeOver(2, 'pickup_assigned');
  await expect(page.getByText('Devi Raman')).toBeVisible();

  // No message tells about this one, but a notification leads to the open screen.
  await takeOver(3, 'pickup_assigned');
  // The notification names the order by its tracking number, which openParcel does not return, so
  // it is read from the list.
  const [{ trackingNumber }] = (await sandbox.orders(user, 'active_with_parcel')).filter(
    ({ parcelId }) => parcelId === id,
  );
  // Ids go in as strings, the form in which push messages carry their data.
  const data = { type: 'parcel_status_update', status: 'pickup_assigned', parcelId: String(id) };
  await page.evaluate((push) => window.__sandbox.openPush(push), {
    ...data,
    orderId: String(trackingNumber),
  });
  await expect(page.getByText('Hafiz Yusof')).toBeVisible();

  await press(page, /^3 NEW MESSAGES/);
  await expect(page.getByRole('heading', { name: 'HAFIZ YUSOF' })).toBeVisible();
  // The chat is open now, and its heading has to change to the new courier as well.
  await takeOver(1, 'rider_accepted');
  await expect(page.getByRole('heading', { name: 'AMIR HAKIM' })).toBeVisible();

  await sandbox.change(`parcels/${id}`, { status: 'cancelled' });
  await expect(page.getByText(`your order ${trackingNumber} has been cancelled`)).toBeVisible();
  await press(page, 'OK');
  await expect(page.getByText('Delivery To')).toBeVisible();
});

test('a parcel that could not be delivered is no longer tracked, but its courier can be written to', async ({
  page,
  sandbox,
}) => {
  const { id, open } = await openParcel(page, sandbox, 'LiveTracking', 'out_for_delivery');
  await open();
  await press(page, /^3 NEW MESSAGES/);
  await sandbox.change(`parcels/${id}`, { status: 'failed_delivery' });
  // The chat still covers the screen below, so this asks only whether the details are there. They
  // become visible after "Back".
  await expect(page.getByText('Delivery To')).toBeAttached();
  await press(page, 'Back');
  await expect(page.getByText('Delivery To')).toBeVisible();

  await openAbove(page, 'ExpressOrders');
  await expect(page.getByText('Delivery Failed').last()).toBeVisible();
  await press(page, 'Live Tracking');
  await expectToast(page, "This parcel can't be tracked right now.");
});

test('a status that changed without a connection shows in the list', async ({ page, sandbox }) => {
  // The screen name has no effect here, since open is not called. Only the customer and the parcel
  // are used.
  const { user, id } = await openParcel(page, sandbox, 'LiveTracking', 'pending');
  await openScreen(page, 'ExpressOrders');
  await expect(page.getByText('Order Placed', { exact: true })).toBeVisible();
  // Cut before the change, so that no live event can tell the app about it.
  await sandbox.disconnect(user.id);
  await sandbox.change(`parcels/${id}`, { status: 'in_transit' });
  await expect(page.getByText('In Transit')).toBeVisible();
});
