/*
 * Helpers for tests of the provider chat: one opens a conversation as a new customer, one sends
 * text through the page, and one writes as the provider by changing the sandbox's data, without
 * using the page.
 */
import type { Page } from '@playwright/test';
import type { User } from '@/core/store/records';
import type { ChatOffer } from '@/features/chat/offers';
import { expect, openAs, openScreen, press, type Sandbox } from './sandbox';

/**
 * Passed as the parameters of the chat screen. The id must equal the default providerId of write,
 * or its messages would land in another chat.
 */
export const RAJAN = { receiverId: 31, receiverName: 'Rajan Plumbing' };
export const NOTICE = /^For your safety/;

export const input = (page: Page) => page.getByRole('textbox', { name: 'Type a message' });

/** The provider writes. Offers are written as their JSON text. */
export const write = async (
  sandbox: Sandbox,
  user: User,
  message: string | Partial<ChatOffer>,
  providerId = 31,
) => {
  // An offer's own fields win over the defaults: { price: 50 } is stored as
  // {"serviceId":1,"price":50}.
  const written = await sandbox.change('messages', {
    userId: user.id,
    orderType: 'provider',
    providerId,
    message: typeof message === 'string' ? message : JSON.stringify({ serviceId: 1, price: 90, ...message }),
    type: typeof message === 'string' ? 'normal' : 'offer',
  });
  return (written as { id: number }).id;
};

export async function openChat(page: Page, sandbox: Sandbox, fields: object = {}) {
  // The given fields come last, so a test can replace the coordinates.
  const user = await sandbox.customer({ lat: 3.139, lng: 101.6869, ...fields });
  await openAs(page, user);
  await openScreen(page, 'ServicesStack', { screen: 'ServiceChat', params: RAJAN });
  // Returns only once the notice is visible, so callers can begin at once.
  await expect(page.getByText(NOTICE)).toBeVisible();
  return user;
}

export async function send(page: Page, text: string) {
  // Replaces whatever the field holds. Delivery is not awaited, so callers check that themselves.
  await input(page).fill(text);
  await press(page, 'Send');
}
