import { expect, type Page } from '@playwright/test';
import type { User } from '@/core/store/records';
import { openAs, openScreen, type Sandbox } from './sandbox';

/** RM 24.80 together. Restaurant 42 delivers to the gym for RM 3.50, and to the home for RM 2.00 more. */
export const DISHES = [
  { menuId: 4202, options: [201, 71, 72] },
  { menuId: 4204, options: [11] },
];

type Options = {
  method?: string;
  /** Null for self-pickup. */
  address?: string | null;
  /** Turns the cart into an earlier order, to place it again. */
  status?: string;
  /** Done on the confirmation, before the checkout. */
  choose?: (user: User) => Promise<void>;
};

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
  await choose?.(user);
  await page.getByRole('button', { name: /^Confirm Payment/ }).tap();
  if (address) await deliverTo(page, address);
  await page.getByRole('button', { name: /^Payment Method/ }).tap();
  await page.getByRole('button', { name: method }).tap();
  await expect(page.getByRole('button', { name: `Payment Method ${method}` })).toBeVisible();
}

export async function deliverTo(page: Page, address: string) {
  await page.getByRole('button', { name: /^Delivery Address/ }).tap();
  await page.getByRole('button', { name: new RegExp(`^${address}`) }).tap();
}

export const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).tap();
export const footer = (page: Page) => page.getByRole('button', { name: /^(PLACE|SCHEDULE) ORDER/ });
export const tracking = (page: Page) => page.getByText('Awaiting restaurant response...');
