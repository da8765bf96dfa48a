/*
 * Browser tests for saved addresses: choosing one for delivery, adding, editing and deleting, and
 * what changes for a guest or when another phone interferes. A test with an account creates its
 * own customer in the sandbox, opens the app as that customer, and compares what the screen shows
 * with the requests recorded for that user id. Lost, refused and slow answers are queued with
 * `sandbox.next` before the tap that sends the request, so these pairs must stay in order. A toast
 * or visible text then marks the moment when the next step may begin.
 */
import type { Page } from '@playwright/test';
import { openCheckout } from './foodCheckout';
import {
  ask,
  button,
  expect,
  expectToast,
  holdReply,
  openAbove,
  openAs,
  openAsGuest,
  openScreen,
  press,
  shake,
  test,
} from './sandbox';

/**
 * A plain string matches part of the accessible name, so a piece of the address is enough. The
 * card in use can be found by the words 'Delivery Address' in the same way.
 */
const card = (page: Page, text: string) => page.getByRole('button', { name: text });
/**
 * Keeps order and number, so comparing with a list of one body also fails if a request was sent
 * twice.
 */
const bodies = (requests: { body: unknown }[]) => requests.map(({ body }) => body);
/**
 * Does not wait for the answer. Callers queue a reply before it and wait for the toast or the
 * request after it.
 */
const save = (page: Page) => page.getByRole('button', { name: 'SAVE' }).tap();

/** Drags from the middle of an element, once it does not move any more. */
async function drag(page: Page, area: ReturnType<Page['locator']>, x: number, y: number) {
  // `hover` waits until the element is visible and still, and leaves the pointer on its middle,
  // where the press then lands. Measuring first could catch it in the middle of an animation.
  await area.hover();
  const { x: left = 0, y: top = 0, width = 0, height = 0 } = (await area.boundingBox()) ?? {};
  await page.mouse.down();
  // The offsets count from the middle: for a row from 20 to 340, an `x` of -150 drags from 180 to
  // 30. The steps produce moves in between, so that it is a gesture and not a jump.
  await page.mouse.move(left + width / 2 + x, top + height / 2 + y, { steps: 8 });
  await page.mouse.up();
}

test('an address chosen in the food area becomes the delivery address everywhere', async ({
  page,
  sandbox,
}) => {
  const user = await sandbox.customer({ like: 7 });
  await openAs(page, user);
  await page.getByText('Food Delivery').tap();
  await page.getByText('Your Location').tap();
  await card(page, '88 Jalan Ipoh Kecil').tap();
  await expect(page.getByText('88 Jalan Ipoh Kecil, 50350 Kuala Lumpur')).toBeVisible();
  const sent = bodies(await sandbox.requests(user.id, '/address/updateAddress'));
  // Choosing sends only the id and the selection, not the texts of the address, and one tap sends
  // one update.
  expect(sent).toEqual([{ addressId: expect.any(Number), isSelected: true, userId: user.id }]);

  await page.getByText('Your Location').tap();
  await expect(card(page, 'Delivery Address')).toContainText('Gym');
});

test.describe('in a small window', () => {
  test.use({ viewport: { width: 360, height: 640 } });

  test('hands that shake on what opens the list, or on a new address, choose none of the others', async ({
    page,
    sandbox,
  }) => {
    // Installed before the app loads, so that the timers it starts run on the replaced clock.
    await page.clock.install();
    await openCheckout(page, sandbox, { address: null });
    const missing = page.getByText('Add delivery address');
    await shake(missing);
    await press(page, 'Add Address');
    await press(page, 'Next');
    await page.getByRole('radio', { name: 'Home' }).tap();
    await shake(button(page, 'SAVE'));
    await expectToast(page, 'Address added successfully.');
    await press(page, 'Back');
    // The prompt is still there, so no stray touch has chosen an address, neither on the list that
    // opened under the finger nor when saving closed the form.
    await expect(missing).toBeVisible();
  });
});

test('a new address is the place under the pin, with what was typed', async ({ page, sandbox }) => {
  const user = await sandbox.customer();
  await openAs(page, user);
  await openScreen(page, 'Address');
  await expect(page.getByText('No Saved Address')).toBeVisible();
  // While the phone gives no position there is no place to go on with, so the map appears but Next
  // stays disabled.
  await page.evaluate(() => Object.assign(window.__sandbox, { positionSilent: true }));
  await page.getByRole('button', { name: 'Add Address' }).tap();
  const next = page.getByRole('button', { name: 'Next' });
  await expect(next).toBeDisabled();
  const map = page.getByTestId('map');
  await expect(map).toBeVisible();
  await page.evaluate(() => Object.assign(window.__sandbox, { positionSilent: false }));
  // Leaving and coming in again lets the screen start over, now with a phone that answers.
  await page.getByRole('button', { name: 'Back' }).tap();
  await page.getByRole('button', { name: 'Add Address' }).tap();
  await expect(page.getByText('KL Sentral', { exact: true })).toBeVisible();
  await next.tap();
  // Typed before the pin is moved. The landmark in the request below shows that going back to the
  // map does not lose it.
  await page.getByPlaceholder('Enter landmark').fill('Beside the lifts');
  await page.getByRole('button', { name: 'Back' }).tap();
  // Pulls the map to the left and down, so the place under the pin moves east and north. That is
  // why both coordinates are expected to be greater than their bounds at the end.
  await drag(page, map, -120, 60);
  await next.tap();

  await page.getByRole('radio', { name: 'Other' }).tap();
  // 'Other' needs a label of its own. Without one the form refuses, and the single request counted
  // below shows that nothing was sent.
  await save(page);
  await expectToast(page, 'Please fill in all required fields');
  await page.getByPlaceholder('Label').fill('School');
  await page.getByLabel('Note To Driver (optional)').fill('Ring twice');
  // The answer gets lost, and the connection stays away for a moment.
  await sandbox.next({ path: '/address/addNewAddress', userId: user.id, lose: true });
  // With the list of addresses out of reach too, the app cannot find out whether the address was
  // stored, so it has to report a failure.
  await sandbox.next({ path: '/address/getAddressByUserId', userId: user.id, lose: true });
  await save(page);
  await expectToast(page, 'Failed to add address.');
  // The second attempt finds the address in this list instead of adding it again. The delay leaves
  // time for the push to open another screen before the answer comes.
  await sandbox.next({ path: '/address/getAddressByUserId', userId: user.id, delayMs: 1000 });
  await save(page);
  await page.evaluate(() => window.__sandbox.openPush({ type: 'specific_restaurant', restaurantId: '42' }));
  await expectToast(page, 'Address added successfully.');
  await page.goBack();
  await expect(page.getByText('School')).toBeVisible();
  // Two taps on SAVE got past the check of the fields, but only one request may exist, or the
  // customer would have the address twice.
  const [body, ...others] = bodies(await sandbox.requests(user.id, '/address/addNewAddress'));
  expect(others).toEqual([]);
  expect(body).toEqual({
    address: 'Jalan Damansara, 50566 Kuala Lumpur',
    name: 'School',
    locationDetail: '',
    landMark: 'Beside the lifts',
    contactName: '',
    contactPhone: '',
    noteToRider: 'Ring twice',
    lat: expect.any(Number),
    lng: expect.any(Number),
  });
  const { lat, lng } = body as { lat: number; lng: number };
  expect(lat).toBeGreaterThan(3.139);
  expect(lng).toBeGreaterThan(101.6869);
});

test('an edited address stays where it is, a deleted one goes, and a refusal changes nothing', async ({
  page,
  sandbox,
}) => {
  const user = await sandbox.customer({ like: 8 });
  await openAs(page, user);
  await openScreen(page, 'Address');
  const edit = page.getByRole('button', { name: 'Edit Work' });
  await edit.tap();
  await page.getByPlaceholder('Enter landmark').fill('Beside the lifts');
  // The refusal is in the body. An app that looked only at whether an answer arrived would take it
  // for success.
  await sandbox.next({ path: '/address/updateAddress', userId: user.id, body: { status: 'ERROR' } });
  await save(page);
  await expectToast(page, 'Failed to update address details.');
  // Here the update itself succeeds and only loading the list fails, which must not keep the form
  // from closing.
  await sandbox.next({ path: '/address/getAddressByUserId', userId: user.id, status: 500 });
  await save(page);
  // Index 1 skips the refused update, which is recorded as well. It is a function so that
  // `expect.poll` can ask again until the second one has arrived.
  const saved = async () => bodies(await sandbox.requests(user.id, '/address/updateAddress'))[1];
  await expect.poll(saved).toMatchObject({ name: 'Work', landMark: 'Beside the lifts' });
  // Only the landmark was edited, so no coordinates go along that could move the address.
  expect(await saved()).not.toHaveProperty('lat');
  await expect(edit).toBeHidden();

  await openScreen(page, 'Address', { openFromProfile: false });
  const work = page.getByText('Jalan Stesen Sentral 5, 50470 Kuala Lumpur');
  await sandbox.next({ path: '/address/deleteAddress', userId: user.id, body: { status: 'ERROR' } });
  await drag(page, work, -150, 0);
  await page.getByText('CONFIRM').tap();
  await expectToast(page, 'Failed to delete this address.');
  // The new list takes 20 seconds, so the address has to vanish because of the deletion itself and
  // not because of a reload.
  await sandbox.next({ path: '/address/getAddressByUserId', userId: user.id, delayMs: 20_000 });
  // After the refusal the row is still swiped open, so its button is tapped instead of dragging
  // again.
  await page.getByText('Delete', { exact: true }).last().tap();
  await page.getByText('CONFIRM').tap();
  await expectToast(page, 'This address has been removed successfully.');
  await expect(work).toBeHidden();

  // Unlike the refusal above, a lost answer leaves the address deleted on the server, and the app
  // has to come to the same result.
  await sandbox.next({ path: '/address/deleteAddress', userId: user.id, lose: true });
  await drag(page, page.getByText('Unit 12-5').last(), -150, 0);
  await page.getByText('CONFIRM').tap();
  await expectToast(page, 'This address has been removed successfully.');
  await expect(page.getByText('No Saved Address')).toBeVisible();
});

test('a deleted address is no place any more, and a late position none once another is chosen', async ({
  page,
  sandbox,
}) => {
  await openAs(page, await sandbox.customer({ like: 7 }));
  await page.getByText('SERVICES', { exact: true }).tap();
  // The name goes on with the chosen address, so only its beginning is matched and the same
  // locator works for each place.
  const place = page.getByRole('button', { name: /^Your Location/ });
  const choose = async (name: string) => {
    await place.tap();
    await card(page, name).tap();
  };
  await choose('88 Jalan Ipoh Kecil');
  await expect(place).toContainText('88 Jalan Ipoh Kecil');
  await openAbove(page, 'Address');
  await drag(page, page.getByText('88 Jalan Ipoh Kecil').last(), -150, 0);
  await press(page, 'CONFIRM');
  await expectToast(page, 'This address has been removed successfully.');
  await press(page, 'Back');
  // With the chosen address gone, the place falls back to where the phone is.
  await expect(place).toContainText('Jalan Damansara');

  // Held back before the tap, so that another address can be chosen while the position is still
  // being looked up.
  const answer = await holdReply(page, '/reverse');
  await press(page, 'Use my location');
  await choose('Menara Cempaka');
  await answer();
  // The button returns once the late answer has been dealt with. Without this wait, the next line
  // could pass before the answer had a chance to replace the chosen address.
  await expect(button(page, 'Use my location')).toBeVisible();
  await expect(place).toContainText('Menara Cempaka');
});

test('a guest has no addresses, but can have things delivered to where they are', async ({ page }) => {
  await openAsGuest(page);
  await page.getByText('Food Delivery').tap();
  await page.getByText('Your Location').tap();
  // Has to come first: the two checks for hidden elements would also pass while the list is still
  // loading.
  await expect(page.getByText('No Saved Address')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Add Address' })).toBeHidden();
  await expect(page.getByPlaceholder('Search saved address')).toBeHidden();
  await page.getByText('USE CURRENT LOCATION').tap();
  await expect(page.getByText('Jalan Damansara, 50566 Kuala Lumpur')).toBeVisible();
});

test('what another phone has changed: a deleted address is no place, and the open list gets corrections', async ({
  page,
  sandbox,
}) => {
  const user = await sandbox.customer({ like: 7 });
  // Asks the server directly, past anything the app has stored. It returns the first match, so the
  // text must fit one address only.
  const find = async (search_text: string) => {
    const search = { userId: user.id, search_text };
    return (await ask(page.request, user, '/address/getAddressByUserId/10/1', search)).data.records[0];
  };
  await openAs(page, user);
  await page.getByText('Food Delivery').tap();
  await page.getByText('Your Location').tap();
  const gym = card(page, '88 Jalan Ipoh Kecil');
  await expect(gym).toBeVisible();
  const headers = { authorization: `Bearer ${user['auth-token']}` };
  // Deleted behind the app's back: the open list still shows the card, and the next tap hits an
  // address that no longer exists.
  await page.request.delete(`/v1/address/deleteAddress/${(await find('Ipoh Kecil')).id}`, { headers });
  await gym.tap();
  await expect(page.getByText('88 Jalan Ipoh Kecil, 50350 Kuala Lumpur')).toBeHidden();

  await page.getByText('Your Location').tap();
  await expect(card(page, 'Menara Cempaka')).toBeVisible();
  // Without the coordinates, what is left can be sent back as an update that changes texts only.
  const { id, lat, lng, ...texts } = await find('Menara Cempaka');
  // `fields` comes last and wins. The rest is as first read, apart from the name, so one change
  // does not build on another.
  const change = (fields: object) =>
    ask(page.request, user, `/address/updateAddress/${id}`, {
      ...texts,
      addressId: id,
      name: 'Office',
      ...fields,
    });
  await change({});
  // Coming back to the foreground is what makes the open list load again and show the new name.
  await page.evaluate(() => window.__sandbox.setAppState('background'));
  await page.evaluate(() => window.__sandbox.setAppState('active'));
  const edit = page.getByRole('button', { name: 'Edit Office', exact: true });
  await expect(edit).toBeVisible();

  // The list was loaded before this change, so the form shows 5678 only if it fetches the address
  // when it opens.
  await change({ locationDetail: 'Gate code 5678' });
  await edit.tap();
  await expect(page.getByPlaceholder('Details')).toHaveValue('Gate code 5678');
  // Changed once more while the form is open. Saving the landmark must not write the 5678 from the
  // form over the 9012 on the server.
  await change({ locationDetail: 'Gate code 9012' });
  await page.getByPlaceholder('Enter landmark').fill('Beside the lifts');
  await save(page);
  await expectToast(page, 'Address details updated successfully.');
  expect(await find('Menara Cempaka')).toMatchObject({
    locationDetail: 'Gate code 9012',
    landMark: 'Beside the lifts',
  });
});
