import { expect, type Page } from '@playwright/test';
import { identityOf, setCheckoutDetails } from '@/core/store/checkoutSlice';
import type { User } from '@/core/store/records';
import type { SavedAddress } from '@/features/profile/types';
import { ask, openAs, openScreen, type Sandbox } from './sandbox';

/** RM 13.90 and RM 10.90. Restaurant 42 delivers to the gym for RM 3.50, and to the home for RM 2.00 more. */
export const DISHES = [
  { menuId: 4202, options: [201, 71, 72] },
  { menuId: 4204, options: [11] },
];

const METHODS = {
  'Cash on Delivery': 'COD',
  VuzezuZed: 'wallet',
  'Credit or Debit Card': 'online_payment',
  'Google Pay': 'gp_ap',
  'Apple Pay': 'gp_ap',
  'Online Banking': 'fpx',
};
export type Method = keyof typeof METHODS;

type Options = {
  method?: Method;
  /** Null for self-pickup. */
  address?: string | null;
  /** Turns the cart into an earlier order, to place it again. */
  status?: string;
  /** Done on the confirmation, before the checkout. */
  choose?: (user: User) => Promise<void>;
};

/** The second dish was ordered mild. From now on it only comes medium. */
export function takeMildOffMenu(sandbox: Sandbox, { id: userId }: User) {
  const medium = { id: 12, name: 'Medium', price: 0, commissionedPrice: 0 };
  const spiciness = { id: 1, title: 'How spicy?', isRequired: 1, optionDetails: [medium] };
  return sandbox.change('dishes/4204', { userId, options: [spiciness] });
}

/** Goes to the checkout with a cart of the demo customer, who has RM 50.00 in the wallet. */
export async function openCheckout(page: Page, sandbox: Sandbox, options: Options = {}) {
  const { status } = options;
  const user = await sandbox.customer({ like: 7 });
  const id = await sandbox.fillCart(user, 42, DISHES);
  if (status) await sandbox.change(`orders/${id}`, { status });
  await openAs(page, user);
  await goToCheckout(page, id, user, options);
  return {
    user,
    id,
    bodies: async <Body>(path: string) =>
      (await sandbox.requests(user.id, path)).map(({ body }) => body as Body),
  };
}

/** From the confirmation, as after a restart. */
export async function goToCheckout(page: Page, id: number, user: User, options: Options = {}) {
  const { method = 'Cash on Delivery', address = 'Gym', status, choose } = options;
  await openScreen(page, 'ConfirmOrder', { id, reOrder: Boolean(status) });
  const confirm = page.getByRole('button', { name: /^Confirm Payment/ });
  await expect(confirm).toBeVisible();
  await choose?.(user);
  // Most tests are about something else than choosing these.
  const choices = {
    order: identityOf(id, Boolean(status)),
    paymentMethod: METHODS[method],
    userAddress: address ? await findAddress(page, user, address) : null,
  };
  await page.evaluate((choice) => window.__sandbox.dispatch(choice), setCheckoutDetails(choices));
  await confirm.tap();
  await expect(footer(page)).toBeEnabled();
}

export async function findAddress(page: Page, user: User, search_text: string) {
  const { data } = await ask(page.request, user, '/address/getAddressByUserId/50/1', { search_text });
  const [{ id: addressId, ...place }]: SavedAddress[] = data.records;
  return { ...place, addressId };
}

export async function payBy(page: Page, method: Method) {
  await page.getByRole('button', { name: /^Payment Method/ }).tap();
  await page.getByRole('button', { name: method }).last().tap();
  await expect(page.getByRole('button', { name: `Payment Method ${method}` })).toBeVisible();
}

export async function deliverTo(page: Page, address: string) {
  await page.getByRole('button', { name: /^Delivery Address/ }).tap();
  await page.getByRole('button', { name: new RegExp(`^${address}`) }).tap();
}

export const footer = (page: Page) => page.getByRole('button', { name: /^(PLACE|SCHEDULE) ORDER/ });
export const tracking = (page: Page) => page.getByText('Awaiting restaurant response...');
