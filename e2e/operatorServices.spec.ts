/*
 * Takes a customer through the service screens: browsing, filling in a form, uploading files,
 * applying and following the application to its voucher code. The helpers at the top sign a
 * customer in, open the form of a service by its id and fill it in. Tests that need a late, lost
 * or failing answer arrange it in the sandbox before the step that sends the request. They judge
 * the result by what the page shows and by the requests that were recorded.
 */
import type { Page } from '@playwright/test';
import type { User } from '@/core/store/records';
import {
  ask,
  button,
  expect,
  expectToast,
  holdPosition,
  homeTab,
  openAbove,
  openAs,
  openAsGuest,
  type Sandbox,
  test,
} from './sandbox';

const SERVICE = '/service/provider/zavitoServices/getById';
const APPLY = '/service/provider/zavitoServices/apply';
const UPLOAD = '/files/upload/multiple/file/service/zavito';
const LIST = '/service/provider/bookings/getAllByCustomerId';
const FIBRE = 1;
const SMART_HOME = 2;
const INSURANCE = 3;

const back = (page: Page) => button(page, 'Back').tap();

async function start(page: Page, sandbox: Sandbox): Promise<User> {
  const user = await sandbox.customer();
  await openAs(page, user);
  await expect(homeTab(page)).toBeVisible();
  return user;
}

async function openForm(page: Page, id: number) {
  await openAbove(page, 'ServicesStack', { screen: 'ZavitoServiceDetails', params: { id, name: 'Service' } });
  await button(page, 'Book Now').tap();
}

async function pickFile(page: Page, name: string, file: string) {
  // The wait has to start before the tap that opens the chooser, or the event could pass unseen.
  const chooser = page.waitForEvent('filechooser');
  await page.getByText(name, { exact: true }).tap();
  await (await chooser).setFiles(file);
}

/** Accepts the terms too. */
async function send(page: Page) {
  await button(page, 'Confirm and Submit').tap();
  await button(page, 'Confirm').tap();
}

async function fillInsurance(page: Page) {
  await page.getByLabel('Number plate').fill('VAB 1234');
  await page.getByRole('button', { name: 'Where is the car registered?' }).tap();
  await page.getByPlaceholder('Search...').fill('sab');
  await page.getByRole('radio').tap();
  await pickFile(page, 'Upload File', 'README.md');
  await page.getByLabel('Signature').fill('Aina');
}

async function fillSmartHome(page: Page) {
  await page.getByLabel('Number of rooms').fill('4');
  await page.getByLabel('What would you like to control?').fill('lamps');
  // The button's name goes on with the chosen day, hence the match on its start. Confirm then
  // accepts the day that the picker already proposes.
  await page.getByRole('button', { name: /^Installation day/ }).tap();
  await button(page, 'Confirm').tap();
}

test('services can be sorted, narrowed to a company and asked about', async ({ page, sandbox }) => {
  const user = await start(page, sandbox);
  await openAbove(page, 'ServicesStack', { screen: 'ZavitoServices' });
  const cards = page.getByRole('button', { name: /^(Home|Smart|Car) / });
  await expect(cards).toHaveText([/^Home Fibre/, /^Smart Home/, /^Car Insurance/]);
  await button(page, 'Sort by').tap();
  await page.getByRole('radio', { name: 'Newest first' }).tap();
  await expect(cards).toHaveText([/^Smart Home/, /^Home Fibre/, /^Car Insurance/]);
  await button(page, 'Payung Insurance').tap();
  await expect(cards).toHaveText([/^Car Insurance/]);
  const asked = await sandbox.requests(user.id, '/service/provider/zavitoServices/getAll');
  // One request per step, with the earlier choice carried along: opening the list, sorting it,
  // then picking the company while the order stays newest.
  expect(asked.map(({ body }) => body)).toEqual([
    {},
    { sortBy: 'newest' },
    { sortBy: 'newest', companyName: 'Payung Insurance' },
  ]);

  await cards.tap();
  await expect(page.getByText('Service provided by Payung Insurance')).toBeVisible();
  await expect(page.getByText('Q: Do I keep my no-claim discount?')).toBeVisible();
  await button(page, 'Help').tap();
  await expect
    .poll(() => page.evaluate(() => window.__sandbox.calls.filter(({ name }) => name === 'openLink')))
    .toMatchObject([{ args: [expect.stringMatching(/^whatsapp:\/\/send\?phone=\+?\d+$/)] }]);
});

test('an application arrives as it was confirmed, and ends with a voucher code', async ({
  page,
  sandbox,
}) => {
  const user = await start(page, sandbox);
  await openForm(page, FIBRE);
  await page.getByLabel('Full name').fill('Aina');
  // The invisible direction marks U+202A and U+202C, which can come along with a pasted number,
  // must be gone from the sent value, while its spaces and hyphen stay.
  await page.getByLabel('Phone number').fill('\u202a+60 12-345 678\u202c');
  await page.getByLabel('Email').first().fill('aina');
  await button(page, 'Use my location').tap();
  await expect(page.getByText('Jalan Damansara, 50566 Kuala Lumpur')).toBeVisible();
  await page.getByRole('button', { name: /^Speed/ }).tap();
  await page.getByRole('radio', { name: '500 Mbps' }).tap();
  // The second tap on WhatsApp clears it again, so only the phone call remains and goes out as
  // ['call'].
  for (const name of ['WhatsApp', 'Phone call', 'WhatsApp']) await page.getByRole('checkbox', { name }).tap();
  await button(page, 'Add Image').tap();
  await pickFile(page, 'Choose from Gallery', 'src/assets/visuals/user.png');
  await expect(page.getByText('4 remaining')).toBeVisible();
  await pickFile(page, 'Upload Document', 'README.md');
  await expect(page.getByText('README.md')).toBeVisible();

  await button(page, 'Confirm and Submit').tap();
  await expect(page.getByText('Please enter a valid email address')).toBeInViewport();
  await page.getByLabel('Email').first().fill('aina@example.com');
  await expect(page.getByText('Please enter a valid email address')).toBeHidden();
  // Holds the position back to catch the form while it waits: it cannot be submitted until
  // findPosition delivers the coordinates, and these are the ones expected in the application.
  const findPosition = await holdPosition(page);
  await button(page, 'Use my location').tap();
  await expect(button(page, 'Confirm and Submit')).toBeDisabled();
  await findPosition(3.139, 101.6869);
  await sandbox.next({ path: UPLOAD, userId: user.id, delayMs: 1000 });
  await send(page);
  await expect(button(page, 'Uploading Files...')).toBeDisabled();
  await expect(page.getByRole('heading', { name: 'Submitted Successfully!' })).toBeVisible();

  const [{ body }] = await sandbox.requests(user.id, APPLY);
  const { serviceId, formData } = body as { serviceId: number; formData: { name: string; value?: string }[] };
  expect(serviceId).toBe(FIBRE);
  // The two files arrive as addresses that the test cannot foretell, so they are taken out before
  // the exact comparison and fetched after it. The choices hold option values, not labels: '500
  // Mbps' goes out as '500'.
  const {
    entrance = '',
    utility_bill = '',
    ...answers
  } = Object.fromEntries(formData.map(({ name, value }) => [name, value]));
  expect(answers).toEqual({
    full_name: 'Aina',
    phone: '+60 12-345 678',
    email: 'aina@example.com',
    installation_place: {
      address: 'Jalan Damansara, 50566 Kuala Lumpur',
      latitude: 3.139,
      longitude: 101.6869,
    },
    speed: '500',
    contact: ['call'],
  });
  expect((await page.request.get(entrance)).headers()['content-type']).toBe('image/png');
  expect(await (await page.request.get(utility_bill)).text()).toContain('# Zavito');

  await back(page);
  const card = page.getByRole('button', { name: 'Home Fibre Internet' });
  await expect(card).toContainText('submitted');
  // The card shows the booking's number after a #, which names the record to change. The card has
  // to follow each change by itself, as nothing is reloaded here, and is found under Past once it
  // is completed.
  const id = /#(\d+)/.exec((await card.textContent()) ?? '')?.[1];
  await sandbox.change(`bookings/${id}`, { status: 'processing' });
  await expect(card).toContainText('processing');
  await sandbox.change(`bookings/${id}`, { status: 'completed' });
  await page.getByRole('tab', { name: 'Past' }).tap();
  await card.tap();
  await button(page, 'Copy voucher code').tap();
  await expect(page.getByText('Voucher code copied')).toBeVisible();
  const copied = await page.evaluate(() => window.__sandbox.calls.filter(({ name }) => name === 'copyText'));
  expect(copied).toMatchObject([{ args: [expect.stringMatching(/^ZAVIT\d{13}$/)] }]);
});

test('a completed application without a code shows one that the wallet takes once', async ({
  page,
  sandbox,
}) => {
  const user = await start(page, sandbox);
  await openAbove(page, 'ServicesStack', { screen: 'DynamicServiceStatus', params: { status: 'completed' } });
  const voucherCode = await page.getByText(/^[A-Z]{5}\d{13}$/).textContent();
  const redeem = async () => {
    const url = '/payments/wallet/rechargeWalletByVoucherCode';
    return (await ask(page.request, user, url, { userId: user.id, voucherCode })).status;
  };
  // The elements are awaited from left to right, so the second try runs only after the first has
  // used up the code.
  expect([await redeem(), await redeem()]).toEqual(['OK', 'ERROR']);
});

test('a chosen day is sent as that day, and numbers keep to their limits', async ({ page, sandbox }) => {
  const user = await start(page, sandbox);
  await openForm(page, SMART_HOME);
  // 07:30 at +08:00 is still 23:30 on 4 March in UTC, so a day taken from UTC would be one too
  // early. The value expected below, 04:00 UTC on 5 March, is noon at +08:00 and falls on the same
  // day in both.
  await page.clock.setFixedTime('2027-03-05T07:30:00+08:00');
  await fillSmartHome(page);
  await page.getByLabel('Number of rooms').fill('0');
  await expect(page.getByRole('button', { name: 'Installation day Fri, 05 Mar 2027' })).toBeVisible();
  await button(page, 'Confirm and Submit').tap();
  await expect(page.getByText('Number of rooms must be at least 1')).toBeVisible();
  await page.getByLabel('Number of rooms').fill('4');
  await send(page);
  const day = { name: 'start', type: 'date', label: 'Installation day', value: '2027-03-05T04:00:00.000Z' };
  await expect
    .poll(() => sandbox.requests(user.id, APPLY))
    .toMatchObject([{ body: { formData: expect.arrayContaining([expect.objectContaining(day)]) } }]);
});

test('nothing is sent without its files, and an application whose reply got lost is found', async ({
  page,
  sandbox,
}) => {
  const user = await start(page, sandbox);
  const bookings = { screen: 'MyServiceBookings', params: { initialTab: 'ongoing' } } as const;
  // Opens the bookings before the form, so that the steps back further down end there, and shows
  // that there are none yet.
  await openAbove(page, 'ServicesStack', { screen: 'Services', params: bookings });
  await expect(page.getByText('No ongoing bookings')).toBeVisible();
  await openForm(page, INSURANCE);
  await fillInsurance(page);
  // The upload reports OK but names no files. The app has to treat that as a failure and must not
  // send the application.
  await sandbox.next({ path: UPLOAD, userId: user.id, body: { status: 'OK', data: { files: [] } } });
  await send(page);
  await expectToast(page, 'Failed to upload files');
  expect(await sandbox.requests(user.id, APPLY)).toEqual([]);

  const lose = { path: APPLY, userId: user.id, lose: true };
  await sandbox.next(lose);
  // The application is stored but its reply is lost, and reading the bookings fails as well, so
  // the app can only report a connection problem. Back on the bookings, the entry is there all the
  // same.
  await sandbox.next({ path: LIST, userId: user.id, status: 500 });
  await send(page);
  await expectToast(page, 'Please check your internet connection.');
  await back(page);
  await back(page);
  await expect(page.getByRole('button', { name: 'Car Insurance' })).toContainText('submitted');

  await openForm(page, SMART_HOME);
  await fillSmartHome(page);
  // This time the bookings can be read, so the app finds the application there and goes on as if
  // the reply had come.
  await sandbox.next(lose);
  await send(page);
  await expect(page.getByText('What Happens Next?')).toBeVisible();
});

test('whoever is elsewhere when the application arrives is told, and finds its status later', async ({
  page,
  sandbox,
}) => {
  const user = await start(page, sandbox);
  async function applySlowly() {
    // Waits for the notice of the previous round to go, or it could pass for the new one.
    await expect(page.getByText('Submitted Successfully!')).toHaveCount(0);
    await openForm(page, SMART_HOME);
    await fillSmartHome(page);
    await sandbox.next({ path: APPLY, userId: user.id, delayMs: 2000 });
    await send(page);
  }

  await applySlowly();
  await back(page);
  await expectToast(page, 'Submitted Successfully!');
  await expect(button(page, 'Book Now')).toBeVisible();

  await applySlowly();
  // The notice must not pull the user off the top-up screen. The status page waits beneath it and
  // appears on Back.
  await openAbove(page, 'Topup');
  await expectToast(page, 'Submitted Successfully!');
  await expect(page.getByRole('heading', { name: 'VuzezuZed' })).toBeVisible();
  await back(page);
  await expect(page.getByText('What Happens Next?')).toBeVisible();
  await back(page);
  await expect(page.getByRole('button', { name: 'Smart Home' })).toHaveCount(2);
});

test('nothing more goes out once the user has signed out', async ({ page, sandbox }) => {
  const user = await start(page, sandbox);
  await openForm(page, INSURANCE);
  await fillInsurance(page);
  // Holding the upload for 4 s leaves time to sign out meanwhile. The application would follow
  // only after the upload's answer, so the test has to see that answer before it checks what was
  // sent.
  await sandbox.next({ path: UPLOAD, userId: user.id, delayMs: 4000 });
  const uploaded = page.waitForResponse((reply) => reply.url().includes(UPLOAD));
  const sent: string[] = [];
  page.on('request', (request) => sent.push(new URL(request.url()).pathname));
  await send(page);
  await openAbove(page, 'Main', { screen: 'Profile' });
  await button(page, 'Logout').tap();
  await page.getByText('CONFIRM').tap();
  await expect(page.getByRole('heading', { name: 'Login Your Account' })).toBeVisible();
  await uploaded;
  // This extra request, made after the upload's answer, gives the app a turn to send the
  // application. It also proves that the recorder works: without it, an empty list would pass too.
  await page.evaluate(() => fetch('/json'));
  expect(sent).toContain('/json');
  expect(sent).not.toContain(`/v1${APPLY}`);
});

test('a position that comes late does not replace the place from the map', async ({ page, sandbox }) => {
  // The promise's executor runs at once and puts the real resolver in here. Until it is called,
  // the route below holds each address lookup; afterwards they pass straight through.
  let answer = () => {};
  const answered = new Promise<void>((resolve) => {
    answer = resolve;
  });
  await page.route('**/reverse?*', async (route) => {
    await answered;
    await route.continue();
  });
  await start(page, sandbox);
  await openForm(page, FIBRE);
  await button(page, 'Use my location').tap();
  await page.getByText('Choose from map').tap();
  await page.getByText('Search Location').tap();
  await page.getByRole('textbox', { name: 'Search Location' }).fill('sentral');
  await page.getByRole('dialog').getByText('KL Sentral', { exact: true }).tap();
  await page.getByText('Next').tap();
  const place = page.getByText(/^KL Sentral, /);
  await expect(place).toBeVisible();
  const late = page.waitForResponse('**/reverse?*');
  answer();
  await late;
  // The round trip gives the page time to act on the late address. Checking at once could pass
  // before a replacement shows.
  await page.evaluate(() => fetch('/json'));
  await expect(place).toBeVisible();
});

test('a place can be chosen without the permission to use the position', async ({
  page,
  context,
  sandbox,
}) => {
  await start(page, sandbox);
  await context.clearPermissions();
  await openForm(page, FIBRE);
  await page.getByText('Choose from map').tap();
  await page.getByText('Skip for now').tap();
  await page.getByText('Search Location').tap();
  await page.getByRole('textbox', { name: 'Search Location' }).fill('sentral');
  await page.getByText('KL Sentral', { exact: true }).tap();
  await page.getByText('Next').tap();
  await expect(page.getByText(/^KL Sentral, /)).toBeVisible();
});

test('only a service that does not exist is called missing', async ({ page, sandbox }) => {
  const user = await start(page, sandbox);
  // Three failures in a row must bring up Try Again, not the message that the service is missing.
  // They are then used up, so the tap gets the real answer and the form opens.
  await sandbox.next({ path: SERVICE, userId: user.id, times: 3, status: 500 });
  await openAbove(page, 'ServicesStack', {
    screen: 'DynamicPreCheckout',
    params: { draft: 1, serviceId: SMART_HOME },
  });
  await button(page, 'Try Again').tap();
  await expect(page.getByLabel('Number of rooms')).toBeVisible();
  await sandbox.next({ path: SERVICE, userId: user.id, times: 3, status: 500 });
  // No service has the id 99. While the answers fail, the heading shows the name passed in here,
  // and 'Service not found' appears only after the retry gets a real answer.
  const unknown = { screen: 'ZavitoServiceDetails', params: { id: 99, name: 'Old service' } } as const;
  await openAbove(page, 'ServicesStack', unknown);
  await expect(page.getByRole('heading', { name: 'Old service' })).toBeVisible();
  await button(page, 'Try Again').tap();
  await expect(page.getByText('Service not found')).toBeVisible();
});

test('guests can ask and read, but have to sign in to apply', async ({ page }) => {
  await openAsGuest(page);
  await expect(homeTab(page)).toBeVisible();
  await openAbove(page, 'ServicesStack', { screen: 'ZavitoServices' });
  await page.getByRole('button', { name: 'Smart Home' }).tap();
  // Guests get this button where customers find Book Now. It tells them why they cannot go on and
  // leads to the login page.
  await button(page, 'Login to booking').tap();
  await expectToast(page, 'Please login to book this service');
  await expect(page.getByRole('heading', { name: 'Login Your Account' })).toBeVisible();
});
