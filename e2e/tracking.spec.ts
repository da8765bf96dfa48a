/*
 * Follows an order on the tracking screen while the sandbox changes it from the other side, as a
 * restaurant or rider would. `orderOnItsWay` prepares the order and hands back `change`, with
 * which a test moves it on; `follow` also signs in and opens the tracking. Changes reach the page
 * over a socket, so many tests cut that connection, swallow messages or hold replies, and then
 * check that the page catches up. Those which depend on waiting times install a fake clock before
 * the page opens and move it by hand.
 */
import type { Page } from '@playwright/test';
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

/** The order on its way to a copy of Ben, after applying `changes`. */
async function orderOnItsWay(sandbox: Sandbox, ...changes: object[]) {
  const user = await sandbox.customer({ like: 8 });
  const orders = await sandbox.orders(user, 'active_with_parcel');
  // The customer has several active orders, and the one that the rider has picked up is taken.
  // Without such an order the id would be NaN.
  const id = Number(orders.find(({ status }) => status === 'rider_picked')?.id);
  const change = (fields: object) => sandbox.change(`orders/${id}`, fields);
  // Applied one after the other, because a later change builds on the state that the earlier one
  // left.
  for (const fields of changes) await change(fields);
  return { user, id, change };
}

/**
 * Opens the tracking as a tapped notification does. Home must be visible first, so that the page
 * is ready to receive it. The push carries the id as text, while the returned `id` is a number.
 */
async function follow(page: Page, sandbox: Sandbox, ...changes: object[]) {
  const order = await orderOnItsWay(sandbox, ...changes);
  const { user, id } = order;
  await openAs(page, user);
  await expect(homeTab(page)).toBeVisible();
  await page.evaluate(
    (orderId) => window.__sandbox.openPush({ type: 'order_update', orderId, status: '' }),
    String(id),
  );
  return order;
}

/**
 * An order that the restaurant has not answered and that may be cancelled. Tests spread it into
 * `follow`, which applies the status first and the button second.
 */
const waiting = [{ status: 'waiting_for_approval' }, { showCancelButton: 1 }];

test('an order is followed from the restaurant to the door', async ({ page, sandbox }) => {
  const { id, change } = await follow(page, sandbox, { status: 'waiting_for_approval' });
  await expect(page.getByRole('heading', { name: 'Awaiting restaurant response...' })).toBeVisible();
  await expect(page.getByText('Subtotal (2 items)')).toBeVisible();
  // Each change waits until the page shows the one before, so no state is skipped unnoticed.
  await change({ status: 'accepted' });
  await expect(page.getByRole('heading', { name: 'Your order is being prepared...' })).toBeVisible();
  await change({ status: 'rider_accepted' });
  await expect(page.getByText('Heading to restaurant')).toBeVisible();
  await expect(page.getByText(`ORDER ID - ${id}`)).toBeVisible();
  await change({ status: 'rider_picked' });
  await expect(page.getByText('10 - 15 mins')).toBeVisible();
  // The stops are opened twice, since each way to close them needs them open. The check for hidden
  // at the end of a round lets the next one start afresh.
  for (const close of [
    () => page.getByRole('button', { name: 'Got it' }).tap(),
    () => page.keyboard.press('Escape'),
  ]) {
    await page.getByRole('button', { name: '3 quick stops ahead' }).tap();
    await expect(page.getByText('3 stops before you')).toBeVisible();
    await close();
    await expect(page.getByText('3 stops before you')).toBeHidden();
  }
  await change({ status: 'delivered' });
  await expect(page.getByText('10 - 15 mins')).toBeHidden();
});

test('an order that is accepted long before its time counts as scheduled until an hour before', async ({
  page,
  sandbox,
}) => {
  // Installed before the page loads, so that the page reckons with this time from the start. It is
  // eight in the evening at +08:00, sixteen hours before the meal.
  await page.clock.install({ time: new Date('2027-03-05T20:00:00+08:00') });
  const formattedScheduleTime = 'Mar 06, 12:00 PM';
  // Both fields mean noon at +08:00. The Z does not stand for UTC here: read that way, the meal
  // would be at 20:00 and the order still scheduled at the end of this test.
  const later = { scheduledTime: '2027-03-06T12:00:00.000Z', formattedScheduleTime };
  await follow(page, sandbox, { status: 'accepted', ...later });
  await expect(page.getByRole('heading', { name: 'Your order is scheduled...' })).toBeVisible();
  await expect(page.getByText(`Your order is scheduled for ${formattedScheduleTime}.`)).toBeVisible();
  await expect(page.getByRole('group', { name: 'Accepted, now' })).toBeVisible();
  // 20:00 plus 15:01 is 11:01 on the next day, 59 minutes before noon and so just inside the last
  // hour.
  await page.clock.fastForward('15:01:00');
  await expect(page.getByRole('heading', { name: 'Your order is being prepared...' })).toBeVisible();
  await expect(page.getByText(formattedScheduleTime)).toBeHidden();
});

test('a new position moves the rider and draws nothing else', async ({ page, sandbox }) => {
  const { change } = await follow(page, sandbox);
  const map = page.getByTestId('map');
  await expect(page.locator('[data-points]')).toBeAttached();
  // The map first shows one span and then fits itself to the points. Waiting for another value
  // keeps the drag below from being overtaken by that.
  const span = String(await map.getAttribute('data-span'));
  await expect(map).not.toHaveAttribute('data-span', span);
  await map.hover();
  await page.mouse.down();
  await page.mouse.move(100, 300, { steps: 4 });
  await page.mouse.up();

  let lat = 3.14;
  // The map must have stopped moving.
  await expect(async () => {
    // A new position for each try, the first at about 3.1401. With the old one, the check of
    // `data-lat` would pass before anything had moved.
    lat += 0.0001;
    const redrawn = await page.evaluateHandle(() => {
      // The parent is what gets moved across the map, so changes in it and below it are expected.
      // Whatever changes elsewhere counts as drawn.
      const marker = document.querySelector('[data-testid="rider"]')?.parentElement;
      const found: string[] = [];
      const observer = new MutationObserver((changes) => {
        const others = changes.map(({ target }) => target).filter((target) => !marker?.contains(target));
        found.push(...others.map((target) => (target as Element).outerHTML));
      });
      observer.observe(document.body, {
        attributes: true,
        characterData: true,
        childList: true,
        subtree: true,
      });
      // The handle refers to the list in the page, not to a copy. The observer goes on filling it
      // after this returns, and `jsonValue` reads it once the rider has moved.
      return found;
    });
    await change({ riderInfo: { lat } });
    await expect(page.getByTestId('rider')).toHaveAttribute('data-lat', String(lat));
    expect(await redrawn.jsonValue()).toEqual([]);
  }).toPass();
});

test('a rider whose photo cannot be loaded is a letter on the map', async ({ page, sandbox }) => {
  await follow(page, sandbox, { riderInfo: { profileImage: '/pictures/none.webp' } });
  // The first letter of the rider's name takes the place of the picture.
  await expect(page.getByTestId('rider').getByText('R', { exact: true })).toBeVisible();
});

test('an order is cancelled once, and only after confirming', async ({ page, sandbox }) => {
  const { user, id } = await follow(page, sandbox, ...waiting);
  const cancel = page.getByRole('button', { name: 'Cancel Order' });
  // The second tap falls where the question appears and must not answer it, so NO can still be
  // pressed afterwards.
  await doubleTap(cancel);
  await page.getByRole('button', { name: 'NO', exact: true }).tap();
  expect(await sandbox.requests(user.id, 'CANCELLED_BY_USER')).toEqual([]);
  await cancel.tap();
  await doubleTap(page.getByRole('button', { name: 'CONFIRM' }));
  await expect(homeTab(page)).toBeVisible();
  const sent = await sandbox.requests(user.id, 'CANCELLED_BY_USER');
  // Comparing the whole list proves that the double tap on CONFIRM sent one cancellation, and with
  // exactly these fields.
  expect(sent.map(({ body }) => body)).toEqual([
    {
      event_name: 'CANCELLED_BY_USER',
      status: 'cancelled',
      receiver_id: 'restaurant_50',
      order_id: id,
      restaurant_id: 'restaurant_50',
      cancelReason: 'cancelled by user',
    },
  ]);
});

test('an order that the restaurant has accepted meanwhile is not cancelled', async ({ page, sandbox }) => {
  // With a clock of its own the test can skip the wait for an answer instead of sitting through
  // it.
  await page.clock.install();
  const { change } = await follow(page, sandbox, ...waiting);
  const cancel = page.getByRole('button', { name: 'Cancel Order' });
  const confirm = page.getByRole('button', { name: 'CONFIRM' });
  await cancel.tap();
  await expect(confirm).toBeVisible();
  // The permission goes while the question is open, so CONFIRM still sends a cancellation that is
  // bound to fail.
  await change({ showCancelButton: 0 });
  await confirm.tap();
  // The button is locked while an answer is awaited. After the ten seconds below the page gives up
  // and tells of the failure.
  await expect(cancel).toBeDisabled();
  await page.clock.fastForward(10_000);
  await expect(page.getByText('Failed to cancel the order.')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).tap();
  // The button works again, but now the page knows that cancelling is not allowed and says so
  // without asking.
  await cancel.tap();
  await expect(page.getByText('Your order cannot be cancelled at this time.')).toBeVisible();
});

for (const isHeard of [true, false]) {
  const when = isHeard ? 'accepts' : 'has accepted while the connection was lost';
  test(`the question whether to cancel goes when the restaurant ${when}`, async ({ page, sandbox }) => {
    const { user, change } = await follow(page, sandbox, ...waiting);
    const confirm = page.getByRole('button', { name: 'CONFIRM' });
    await page.getByRole('button', { name: 'Cancel Order' }).tap();
    await expect(confirm).toBeVisible();
    // Cut before the change, so that the message about it finds no connection. The page has to
    // learn the status after connecting again.
    if (!isHeard) await sandbox.disconnect(user.id);
    await change({ status: 'accepted' });
    await expect(confirm).toBeHidden();
  });
}

for (const isAskedInVain of [false, true]) {
  const also = isAskedInVain ? ', and the order tells it only later' : '';
  test(`a cancelled order is closed even when the answer got lost${also}`, async ({ page, sandbox }) => {
    // Must be set before the page opens its socket, as sockets that already exist are not routed.
    await page.routeWebSocket(/socket\.io/, (socket) => {
      socket.connectToServer().onMessage((message) => {
        // In Socket.IO, 43 marks an acknowledgement, followed by its number and the answer, as in
        // 431[{"status":"OK"}]. This one is dropped and the rest passed on by hand, because
        // `onMessage` ends the automatic forwarding in its direction. The page's own messages
        // still reach the server, so the order is really cancelled.
        if (!/^43\d+\[{"status":"OK"}]/.test(String(message))) socket.send(message);
      });
    });
    await page.clock.install();
    const { user } = await follow(page, sandbox, ...waiting);
    await page.getByRole('button', { name: 'Cancel Order' }).tap();
    await page.getByRole('button', { name: 'CONFIRM' }).tap();
    await expect(page.getByRole('button', { name: 'Cancel Order' })).toBeDisabled();
    const path = '/orders/getOrderByOrderId';
    // With no acknowledgement the page asks for the order itself. Here that request fails too, so
    // nothing tells it yet that the cancellation worked.
    if (isAskedInVain) await sandbox.next({ path, userId: user.id, status: 500 });
    await page.clock.fastForward(10_000);
    if (isAskedInVain) {
      await expect(page.getByText('Failed to cancel the order.')).toBeVisible();
      // Connecting again gives the page another occasion to learn the status, which must then
      // replace the message of failure.
      await sandbox.disconnect(user.id);
    }
    await expectToast(page, 'Order cancelled successfully');
    await expect(homeTab(page)).toBeVisible();
    // Neither the failure nor a second message about the cancellation may stay behind on Home.
    await expect(page.getByRole('button', { name: 'OK' })).toBeHidden();
  });
}

for (const isHeard of [true, false]) {
  const how = isHeard ? '' : ', also when the message about it got lost';
  test(`an offer to cancel goes with the order that nobody accepts${how}`, async ({ page, sandbox }) => {
    const { user, id, change } = await follow(page, sandbox, { status: 'waiting_for_approval' });
    await expect(page.getByText('Awaiting restaurant response...')).toBeVisible();
    await change({ showCancelButton: 1 });
    await expect(page.getByRole('heading', { name: `Order ${id}. You now have the option` })).toBeVisible();
    // Has to come after the offer is visible, since that offer itself arrives over the connection.
    if (!isHeard) await sandbox.disconnect(user.id);
    await change({ status: 'cancelled' });
    // The message that is heard tells that the restaurant did not accept. A page that finds the
    // order cancelled later knows just that it was, and uses the general words.
    const end = isHeard
      ? `Order ${id}. Sorry, the restaurant didn't accept`
      : `your order ${id} has been cancelled`;
    await expect(page.getByRole('heading', { name: end })).toBeVisible();
    await press(page, 'OK');
    await expect(homeTab(page)).toBeVisible();
    await expect(page.getByRole('button', { name: 'OK' })).toBeHidden();
  });
}

test('of two dishes that run out one after the other, only the last sum is told, and none after a cancellation', async ({
  page,
  sandbox,
}) => {
  const { id, change } = await follow(page, sandbox, { status: 'accepted' });
  await expect(page.getByText('Your order is being prepared...')).toBeVisible();
  // Matches the message for either dish. A locator that finds two elements fails the visibility
  // check, so it also proves that the messages do not pile up.
  const sums = page.getByText(/An item has been removed .* Your amount is now/);
  await sandbox.change(`orders/${id}/soldOut`, { menuId: 5001 });
  await expect(sums).toBeVisible();
  // The full text, with its sum, is kept to tell the first message from the second.
  const first = await sums.innerText();
  await sandbox.change(`orders/${id}/soldOut`, { menuId: 5009 });
  await expect(page.getByText(first)).toBeHidden();
  await expect(sums).toBeVisible();
  await change({ status: 'cancelled', cancelReason: 'rain' });
  await expect(page.getByText(`your order ${id} has been cancelled`)).toBeVisible();
  await press(page, 'OK');
  await expect(sums).toBeHidden();
});

test('a cancellation that fails after a long sleep does not go out later', async ({ page, sandbox }) => {
  // While false, new sockets are closed at once, as if there were no network. The socket that is
  // already open is left alone, like a connection whose loss nobody has noticed.
  let isAwake = true;
  const sent: string[] = [];
  await page.routeWebSocket(/socket\.io/, (socket) => {
    if (!isAwake) {
      socket.close();
      return;
    }
    const server = socket.connectToServer();
    // Listening here stops the automatic way to the server, so messages are passed on by hand
    // after being noted. The other direction goes on by itself.
    socket.onMessage((message) => {
      sent.push(String(message));
      server.send(message);
    });
  });
  await page.clock.install();
  const { user } = await follow(page, sandbox, ...waiting);
  await page.getByRole('button', { name: 'Cancel Order' }).tap();
  const confirm = page.getByRole('button', { name: 'CONFIRM' });
  // Makes sure that the question is open and at rest before the sleep begins, without answering
  // it.
  await confirm.tap({ trial: true });
  isAwake = false;
  // The phone's timers stood still meanwhile, so the connection does not know yet that it is lost.
  await page.clock.setSystemTime(Date.now() + 3_600_000);
  await confirm.tap();
  // `runFor` fires the timers due in these ten seconds, and so lets the wait for an answer run
  // out.
  await page.clock.runFor(10_000);
  await expect(page.getByText('Failed to cancel the order.')).toBeVisible();
  isAwake = true;
  await page.clock.fastForward(10_000);
  // One `init` from the start and one from the new connection. Without waiting for the second, the
  // empty list below would prove nothing, as a kept message would go out just then.
  await expect.poll(async () => (await sandbox.requests(user.id, 'init')).length).toBe(2);
  expect(sent.filter((message) => message.includes('CANCELLED_BY_USER'))).toEqual([]);
});

test('a status that changed while the connection was lost still shows', async ({ page, sandbox }) => {
  const { user, change } = await follow(page, sandbox, { status: 'accepted' });
  await expect(page.getByRole('heading', { name: 'Your order is being prepared...' })).toBeVisible();
  // The order matters: with the connection gone first, the change cannot arrive as a message and
  // has to be fetched afterwards.
  await sandbox.disconnect(user.id);
  await change({ status: 'rider_accepted' });
  await expect(page.getByText('Heading to restaurant')).toBeVisible();
});

test('of orders cancelled together each is told, and no tracking stays', async ({ page, sandbox }) => {
  const { user, id, change } = await orderOnItsWay(sandbox, { status: 'accepted' });
  const other = Number(
    (await sandbox.orders(user, 'active_with_parcel')).find(({ status }) => status === 'local')?.id,
  );
  await sandbox.change(`orders/${other}`, { status: 'accepted' });
  await openAs(page, user);
  // Two trackings lie one above the other, so both orders are being watched when the cancellations
  // come.
  await openScreen(page, 'TrackOrder', { id });
  await openAbove(page, 'TrackOrder', { id: other });
  await expect(page.getByText('Your order is being prepared...')).toHaveCount(2);

  // The first message gets lost, the second does not.
  await sandbox.disconnect(user.id);
  await change({ status: 'cancelled', cancelReason: 'rain' });
  await expect(page.getByText(`your order ${id} has been cancelled`)).toBeVisible();
  await sandbox.change(`orders/${other}`, { status: 'cancelled', cancelReason: 'rain' });
  // The message that was heard brings the reason along; the one found out after the loss is
  // checked without it.
  await expect(page.getByText(`your order ${other} has been cancelled due to rain`)).toBeVisible();
  // Closes the later message, which lies on top. The earlier one must still be there beneath it
  // and needs an OK of its own.
  await press(page, 'OK');
  await expect(page.getByText(`your order ${id} has been cancelled`)).toBeVisible();
  await press(page, 'OK');
  await expect(homeTab(page)).toBeVisible();
  await expect(page.getByRole('button', { name: 'OK' })).toBeHidden();
});

test('a question about an order goes when another screen comes to the front', async ({ page, sandbox }) => {
  await follow(page, sandbox, ...waiting);
  const confirm = page.getByRole('button', { name: 'CONFIRM' });
  await page.getByRole('button', { name: 'Cancel Order' }).tap();
  await expect(confirm).toBeVisible();
  // Opens a restaurant above the tracking. The question belongs to the order and may not stay over
  // a screen that has nothing to do with it.
  await page.evaluate(() => window.__sandbox.openPush({ type: 'specific_restaurant', restaurantId: '42' }));
  await expect(confirm).toBeHidden();
});

test('a status that changed while the order was loading still shows', async ({ page, sandbox }) => {
  const { user, id, change } = await orderOnItsWay(sandbox, { status: 'waiting_for_approval' });
  const path = `/orders/getOrderByOrderId/${id}`;
  await openAs(page, user);
  // Set after signing in and before the screen opens, so that the delay meets the request of the
  // tracking.
  await sandbox.next({ path, userId: user.id, delayMs: 2000 });
  await openScreen(page, 'TrackOrder', { id });
  // The change may be made once the request has arrived but its reply is still two seconds away.
  // Made earlier, it would simply be part of the loaded order.
  await expect.poll(() => sandbox.requests(user.id, path)).toHaveLength(1);
  await change({ status: 'accepted' });
  await expect(page.getByRole('heading', { name: 'Your order is being prepared...' })).toBeVisible();
});

test('leaving the app closes the map, but not an order that is still being prepared', async ({
  page,
  sandbox,
}) => {
  const { change } = await follow(page, sandbox, { status: 'accepted' });
  const heading = page.getByRole('heading', { name: 'Your order is being prepared...' });
  await expect(heading).toBeVisible();
  // Tells the page the state that a phone would report, since a browser does not know these three.
  const goTo = (state: 'active' | 'inactive' | 'background') =>
    page.evaluate((name) => window.__sandbox.setAppState(name), state);
  // Before a rider has accepted there is no map, so even a real stay in the background keeps the
  // tracking open.
  await goTo('background');
  await goTo('active');
  await expect(heading).toBeVisible();
  await change({ status: 'rider_accepted' });
  const onMap = page.getByText('Heading to restaurant');
  await expect(onMap).toBeVisible();
  // As when the notifications are pulled down.
  await goTo('inactive');
  await goTo('active');
  await expect(onMap).toBeVisible();
  // The same step as at the start, but now with the map in front: this time it leads back to Home.
  await goTo('background');
  await expect(homeTab(page)).toBeVisible();
});

test('the drawing above an order stands still while another page covers it', async ({ page, sandbox }) => {
  const { id } = await follow(page, sandbox, { status: 'accepted' });
  // The drawing's state can be read from its inline style. These locators therefore find the parts
  // that run and those that are paused, whatever they look like.
  const moving = page.locator('[style*="animation-play-state: running"]');
  const resting = page.locator('[style*="animation-play-state: paused"]');
  // Waits until something moves; without that, the later count of zero would hold for a drawing
  // that had not started.
  await expect(moving).not.toHaveCount(0);
  await openAbove(page, 'OrderChat', { orderId: id });
  await expect(moving).toHaveCount(0);
  await expect(resting).not.toHaveCount(0);
  await press(page, 'Back');
  await expect(resting).toHaveCount(0);
});

test('an order that could not be loaded is asked for again', async ({ page, sandbox }) => {
  const { user, id } = await orderOnItsWay(sandbox);
  // Answers with an error in a proper reply, and has to be in place before the screen asks. Taking
  // the route away below lets the second try reach the sandbox.
  await page.route('**/getOrderByOrderId/*', (route) => route.fulfill({ json: { status: 'ERROR' } }));
  await openAs(page, user);
  await openScreen(page, 'TrackOrder', { id });
  await expect(page.getByText('Failed to load order tracking')).toBeVisible();
  await page.unrouteAll();
  await page.getByText('Tap to retry').tap();
  await expect(page.getByText('10 - 15 mins')).toBeVisible();
});
