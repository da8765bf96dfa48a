/*
 * Drives the customer app in a browser to ask for e-invoices and to list those already requested.
 * A sandbox stands in for the backend: it creates the customer, queues failing or lost replies per
 * path and user, and keeps the request bodies for later checks. A queued reply has to be set
 * before the tap that uses it up, so the order of those lines matters. Both tests work with the
 * same demo data, in which Zavito Express has a requested invoice.
 */
import { expect, expectToast, openAbove, openAs, openScreen, test } from './sandbox';

const CREATE = '/customer/einvoice/create';
const LIST = '/customer/einvoice/record/byuserId';

test('an e-invoice is asked for once, in the name that was typed', async ({ page, sandbox }) => {
  const user = await sandbox.customer({ like: 7 });
  const [{ id }] = await sandbox.orders(user, 'history');
  await openAs(page, user);
  await openScreen(page, 'RequestedInvoices');
  await expect(page.getByText('Zavito Express')).toBeVisible();
  await openAbove(page, 'OrderDetails', { id });
  await page.getByRole('button', { name: 'E Invoice' }).tap();
  await expect(page.getByText(String(id), { exact: true }).last()).toBeVisible();
  const submit = page.getByRole('button', { name: 'Submit request' });
  await submit.tap();
  await expectToast(page, 'Please select Entity Type');

  await page.getByRole('button', { name: 'Entity Type' }).tap();
  await page.getByRole('radio', { name: 'Foreign Company' }).tap();
  await page.getByRole('button', { name: 'Registration Type' }).tap();
  await page.getByRole('radio', { name: 'Passport' }).tap();
  const typed = {
    'Legal Name *': 'Batik House',
    'Registration No *': 'P 1',
    'TIN (Tax Identification Number) *': 'C 2',
    'Full Name *': 'Mei Tan',
    'Postal Code *': '50050',
    'State *': 'Selangor',
  };
  for (const [label, text] of Object.entries(typed)) await page.getByLabel(label).fill(text);
  // The event changes the signed-in user while the form is filled in. If the form took its values
  // from the user again, the name sent below would no longer be Mei Tan.
  await sandbox.emit(user.id, { event_name: 'ON_WALLET_UPDATE', userId: user.id, walletBalance: 1 });

  await sandbox.next({ path: CREATE, userId: user.id, status: 503 });
  await submit.tap();
  await expectToast(page, 'Something went wrong. Please try again.');
  await sandbox.next({ path: CREATE, userId: user.id, lose: true });
  await submit.tap();
  await expectToast(page, 'E-Invoice request submitted successfully');
  await expect(submit).toBeDisabled();
  await expect(page.getByText('Request E-Invoice')).toBeHidden();
  await expect(page.getByRole('button', { name: 'Receipt' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'E Invoice' })).toBeHidden();
  const sent = {
    orderType: 'food',
    orderId: id,
    entityType: 'foreign_company',
    registrationType: 'passport',
    fullName: 'Mei Tan',
    mobileNumber: user.phoneNumber,
  };
  // Matching an array also checks its length. The two bodies belong to the refused and the lost
  // try, so the lost one has to end in success without a third request.
  expect(await sandbox.requests(user.id, CREATE)).toMatchObject([{ body: sent }, { body: sent }]);

  await page.getByRole('button', { name: 'Back' }).tap();
  await expect(page.getByText(`Order #${id}`)).toBeInViewport();
});

test('requested e-invoices are found by their status, and open outside the app', async ({
  page,
  sandbox,
}) => {
  const user = await sandbox.customer({ like: 7 });
  // The invoices can show only after these three failures are used up, by the first load and the
  // retry together.
  await sandbox.next({ path: LIST, userId: user.id, times: 3, status: 500 });
  await openAs(page, user);
  await openScreen(page, 'RequestedInvoices');
  await expect(page.getByText('Failed to load invoices')).toBeVisible();
  await page.getByText('Tap to retry').tap();
  await expect(page.getByText('Zavito Express')).toBeVisible();

  await page.getByRole('button', { name: 'All Status' }).tap();
  await page.getByRole('radio', { name: 'Completed' }).tap();
  await expect(page.getByText('Zavito Express')).toBeHidden();
  await expect(page.getByRole('button', { name: 'View' })).toHaveCount(2);
  // The wait starts before the tap, as a popup that opens sooner would be missed.
  const popup = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'View' }).first().tap();
  expect((await popup).url()).toContain('/pages/invoice.html?order=');
  const asked = await sandbox.requests(user.id, LIST);
  // The choice shown as Completed travels as uploaded, and dates that were not chosen go as null.
  expect(asked.at(-1)?.body).toEqual({ status: 'uploaded', startDate: null, endDate: null });
});
