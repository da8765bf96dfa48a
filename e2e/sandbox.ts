import {
  type APIRequestContext,
  test as base,
  expect,
  type Locator,
  type Page,
  type Route,
} from '@playwright/test';
import type { SandboxHook } from '@/core/platform/sandboxHook';
import type { User } from '@/core/store/records';
import type { RootRoutes } from '@/shell/navigation/rootRoutes';
import type { Disturbance } from '../sandbox/core/traffic';

export { expect };

declare global {
  interface Window {
    /** The phone that the browser build plays. */
    __sandbox: SandboxHook;
  }
}

type ReceivedRequest = {
  method: string;
  path: string;
  headers: Record<string, string>;
  body: never;
  at: number;
};
type CartDish = { menuId: number; options: number[]; quantity?: number; wish?: string };
type OrderRow = { id: number; status: string; parcelId?: number; trackingNumber?: string };
type NewCustomer = Partial<User> & { password?: string; like?: number };

/** The sandbox backend's control door. */
export class Sandbox {
  constructor(private door: APIRequestContext) {}

  /** Makes a new customer, so that tests can run side by side. */
  customer(fields: NewCustomer = {}): Promise<User> {
    return this.post('customers', fields);
  }
  /** Changes the next matching replies. */
  next(reply: Disturbance): Promise<unknown> {
    return this.post('next', reply);
  }
  /** Sends a realtime message. */
  emit(userId: number, event: { event_name: string } & Record<string, unknown>): Promise<unknown> {
    return this.post('emit', { userId, event });
  }
  disconnect(userId: number): Promise<unknown> {
    return this.post('disconnect', { userId });
  }
  /** Plays the other side, such as closing a restaurant or moving an order on. */
  change(record: string, fields: object): Promise<unknown> {
    return this.post(record, fields);
  }
  async code(to: string): Promise<string> {
    const reply = await this.door.get('/__sandbox/code', { params: { to } });
    return (await reply.json()).code;
  }
  async requests(userId: number, path?: string): Promise<ReceivedRequest[]> {
    const reply = await this.door.get('/__sandbox/requests', { params: { userId, ...(path && { path }) } });
    return reply.json();
  }

  /** Puts dishes into the customer's cart, with the required options, and returns the cart's id. */
  async fillCart(user: User, restaurantId: number, dishes: CartDish[]): Promise<number> {
    const cart = { status: 'local', userId: user.id, restaurantId, menuData: dishes.map(toLine) };
    return (await ask(this.door, user, '/orders/add', cart)).data.id;
  }

  /** The customer's orders, newest first. */
  async orders(user: User, orderStatus: 'active_with_parcel' | 'history'): Promise<OrderRow[]> {
    const wanted = { customerId: user.id, orderStatus, startDate: null, endDate: null };
    return (await ask(this.door, user, '/orders/getOrdersByCustomerId/50/1', wanted)).data.records;
  }

  private async post(call: string, data: object) {
    const reply = await this.door.post(`/__sandbox/${call}`, { data });
    expect(reply.ok(), `${call}: ${await reply.text()}`).toBe(true);
    return reply.json();
  }
}

/** As the app sends it. */
export const toLine = ({ menuId, options, quantity = 1, wish = '' }: CartDish) => ({
  menuId,
  quantity,
  cancelResolutionId: 1,
  instructionText: wish,
  menuOptionDetailIdz: options,
  addonsIdz: [],
});

/** Sends a request as the customer's app would, and returns the body of the reply. */
export async function ask(requests: APIRequestContext, user: User, path: string, data: object) {
  const headers = { authorization: `Bearer ${user['auth-token']}` };
  return (await requests.post(`/v1${path}`, { headers, data })).json();
}

export const test = base.extend<{ sandbox: Sandbox }>({
  sandbox: async ({ request }, use) => use(new Sandbox(request)),
});

/**
 * Seeds the phone's storage for the first start of the app. Later starts in the same test keep what the app
 * has stored.
 */
export async function remember(page: Page, values: Record<string, unknown>): Promise<void> {
  await page.addInitScript((entries) => {
    if (sessionStorage.getItem('remembered')) return;
    sessionStorage.setItem('remembered', 'true');
    for (const [key, value] of Object.entries(entries)) localStorage.setItem(key, JSON.stringify(value));
  }, values);
}

/** Opens the app for a customer who is signed in. */
export async function openAs(page: Page, user: User, path = '/'): Promise<void> {
  await remember(page, { isFirstLaunch: false, appCountryCode: 'MY', token: user['auth-token'], user });
  await page.goto(path);
}

/** Opens the app for a guest. */
export async function openAsGuest(page: Page): Promise<void> {
  const user = { id: -1, email: 'guest@example.com', name: 'Guest' };
  const reply = await page.request.post('/v1/settings/token/refreshToken', {
    data: { ...user, role: 'user' },
  });
  const { token } = await reply.json();
  await remember(page, { isFirstLaunch: false, appCountryCode: 'MY', token, user });
  await page.goto('/');
}

/** Opens any screen on top of the main tabs, even when no button leads there yet. */
export async function openScreen<Name extends keyof RootRoutes>(
  page: Page,
  name: Name,
  params?: RootRoutes[Name],
): Promise<void> {
  await expect(homeTab(page)).toBeVisible();
  await openAbove(page, name, params);
}

/** Opens any screen on top of whatever is open. */
export async function openAbove<Name extends keyof RootRoutes>(
  page: Page,
  name: Name,
  params?: RootRoutes[Name],
): Promise<void> {
  await page.evaluate(([name, params]) => window.__sandbox.openScreen(name, params), [name, params] as const);
}

/** Loses the network for a moment. Screens then load their records again. */
export const reconnect = (page: Page) =>
  page.evaluate(() => {
    for (const isThere of [false, true]) {
      window.__sandbox.setNetwork({ isConnected: isThere, isInternetReachable: isThere });
    }
  });

/** Visible while one of the main tabs is in front. */
export function homeTab(page: Page): Locator {
  return page.getByRole('button', { name: 'Home', exact: true });
}

/** By its whole name, or a part that a pattern describes. */
export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' });

/** Taps a button of the screen in front. Screens below may have the same. */
export const press = (page: Page, name: string | RegExp) => button(page, name).last().tap();

/** Where a button is, once it can be tapped. */
export async function middleOf(button: Locator): Promise<[x: number, y: number]> {
  await button.tap({ trial: true });
  return button.evaluate((element) => {
    const { left, top, width, height } = element.getBoundingClientRect();
    return [left + width / 2, top + height / 2];
  });
}

/** Two taps in a row, whatever the first one does. */
export async function doubleTap(button: Locator): Promise<void> {
  const [x, y] = await middleOf(button);
  const { touchscreen } = button.page();
  await touchscreen.tap(x, y);
  await touchscreen.tap(x, y);
}

/** Two or three taps of a hand that shakes, whatever comes up below it. Needs `page.clock.install()`. */
export async function shake(button: Locator, taps: 2 | 3 = 3): Promise<void> {
  const [x, y] = await middleOf(button);
  const { clock, touchscreen } = button.page();
  await clock.pauseAt(await button.page().evaluate(() => Date.now() + 1000));
  for (const pause of [400, 400, 0].slice(-taps)) {
    await touchscreen.tap(x, y);
    await clock.runFor(pause);
  }
  await clock.resume();
}

/** Swipes with one finger. */
export async function swipe(page: Page, from: [x: number, y: number], to: [x: number, y: number]) {
  const touch = await page.context().newCDPSession(page);
  const move = (type: 'touchStart' | 'touchMove', way: number) => {
    const [x, y] = from.map((start, axis) => start + (to[axis] - start) * way);
    return touch.send('Input.dispatchTouchEvent', { type, touchPoints: [{ x, y }] });
  };
  await move('touchStart', 0);
  for (const way of [0.2, 0.4, 0.6, 0.8, 1]) {
    await move('touchMove', way);
    await nextPicture(page);
  }
  await touch.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}

/** Browsers report one finger or mouse movement per frame. */
export const nextPicture = (page: Page) => page.evaluate(() => new Promise(requestAnimationFrame));

/** After a purchase by cash or wallet without an answer. */
export const notKnown = "We don't know yet whether this has arrived.";

/**
 * Pays in the open payment sheet, but for now neither the sheet nor the backend says so, as when the customer's bank
 * takes its time.
 */
export async function payLate(page: Page, sandbox: Sandbox, user: User): Promise<void> {
  await sandbox.next({ path: '/orders/payment/status', userId: user.id, status: 500 });
  await press(page, 'Pay, then close');
}

/** Lets the app look for the phone until the function that this returns is called. It then finds it there. */
export async function holdPosition(page: Page) {
  const find = await page.evaluateHandle(() => {
    const asked: PositionCallback[] = [];
    window.__sandbox.positionSilent = true;
    navigator.geolocation.watchPosition = (onFix) => asked.push(onFix);
    return (latitude: number, longitude: number) => {
      window.__sandbox.positionSilent = false;
      const position = { coords: { latitude, longitude }, timestamp: Date.now() } as GeolocationPosition;
      for (const onFix of asked) onFix(position);
    };
  });
  return (latitude: number, longitude: number) =>
    find.evaluate((run, place) => run(...place), [latitude, longitude] as const);
}

/**
 * Keeps the reply to the next such request back, until the function that this returns is called. `holds` is a part of
 * its body.
 */
export const holdReply = (page: Page, path: string, holds?: string) => {
  const handle = async (route: Route, isFree: Promise<void>) => {
    const response = await route.fetch();
    await isFree;
    await route.fulfill({ response });
  };
  return hold(page, path, handle, holds);
};

/** The same for the request itself, as on a slow network: others may reach the backend before. */
export const holdRequest = (page: Page, path: string) =>
  hold(page, path, async (route, isFree) => {
    await isFree;
    await route.continue();
  });

async function hold(
  page: Page,
  path: string,
  handle: (route: Route, isFree: Promise<void>) => Promise<void>,
  holds = '',
): Promise<() => void> {
  let letThrough = () => {};
  const isFree = new Promise<void>((resolve) => {
    letThrough = resolve;
  });
  const isWanted = ({ pathname }: URL) => pathname.includes(path);
  let isHeld = false;
  await page.route(isWanted, (route) => {
    if (isHeld || !(route.request().postData() ?? '').includes(holds)) return route.fallback();
    isHeld = true;
    return handle(route, isFree);
  });
  return letThrough;
}

/** Sends what was filled in, and tries to correct a field before the reply to this request. */
export async function sendHeld(field: Locator, path: string, send: () => Promise<void>): Promise<void> {
  const page = field.page();
  const letThrough = await holdReply(page, path);
  await send();
  await expect(page.getByRole('dialog', { name: 'Loading' })).toBeVisible();
  const sent = await field.inputValue();
  await field.focus();
  await page.keyboard.type('1');
  await expect(field).toHaveValue(sent);
  letThrough();
}

/** By a tap beside it. */
export const closeSheet = (page: Page) => page.getByTestId('besideSheet').tap({ position: { x: 5, y: 5 } });

/** While an overlay fades out, it still shows its own copy of the toast. */
export async function expectToast(page: Page, text: string | RegExp): Promise<void> {
  await expect(page.getByText(text).first()).toBeVisible();
}
