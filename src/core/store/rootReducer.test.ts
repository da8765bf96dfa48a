import * as auth from './authSlice';
import { setCategories } from './categoriesSlice';
import {
  checkoutOf,
  identityOf,
  type OrderIdentity,
  setCheckoutDetails,
  startCheckout,
} from './checkoutSlice';
import { hydrateFromServer, setFavourite } from './favouritesSlice';
import { setLastLocation } from './lastLocationSlice';
import type { User } from './records';
import { type RootState, rootReducer } from './rootReducer';

type Action = Parameters<typeof rootReducer>[1];

const aina: User = { id: 7, email: 'aina@example.com', name: 'Aina' };
const run = (...actions: Action[]) =>
  actions.reduce<RootState | undefined>(rootReducer, undefined) as RootState;

test.each<[string, Partial<User>, Action, Partial<User>]>([
  ['never falls below 0', { basketCount: 0 }, auth.decrementBasketCount(), { basketCount: 0 }],
  ['starts from 0', {}, auth.incrementBasketCount(), { basketCount: 1 }],
  ['rises by the number given', { basketCount: 1 }, auth.incrementBasketCount(2), { basketCount: 3 }],
  ['is never set below 0', {}, auth.setBasketCount(-3), { basketCount: 0 }],
  ['falls by one', { onGoingOrdersCount: 2 }, auth.decrementOnGoingOrdersCount(), { onGoingOrdersCount: 1 }],
  [
    'keeps a balance not given',
    { walletBalance: 5 },
    auth.updateWalletBalance({ walletBalance: null }),
    { walletBalance: 5 },
  ],
  [
    'takes a balance of 0',
    { walletBalance: 5 },
    auth.updateWalletBalance({ walletBalance: 0 }),
    { walletBalance: 0 },
  ],
  [
    'changes points alone',
    { rewardPoints: 1, rewardAmount: 2 },
    auth.updateRewardPoints({ rewardPoints: 9 }),
    { rewardPoints: 9, rewardAmount: 2 },
  ],
])('a value of the user %s', (_rule, before, action, after) => {
  expect(run(auth.setUser({ ...aina, ...before }), action).auth.user).toEqual({ ...aina, ...after });
  expect(run(action)).toEqual(run({ type: 'nothing' }));
});

test('a reply changes only what nothing newer has changed since it was asked for', () => {
  const asked = performance.now();
  const reply = { id: 7, walletBalance: 50, basketCount: 3, rewardPoints: 9 };
  const { user } = run(
    auth.setUser({ ...aina, walletBalance: 80, basketCount: 3 }),
    auth.updateWalletBalance({ walletBalance: 80 }, asked + 1),
    auth.decrementBasketCount(),
    auth.changeUser(reply, asked),
  ).auth;
  expect(user).toEqual({ ...aina, walletBalance: 80, basketCount: 2, rewardPoints: 9 });
});

test('clearing the user keeps settings and notices but not the place and the country', () => {
  const { auth: state } = run(
    auth.setUser(aina),
    auth.setBlockedReason('fraud'),
    auth.setAppCountryCode('BN'),
    auth.setLocation({ lat: 1, lng: 2, tempLocation: 'Home' }),
    auth.clearUser(),
  );
  expect(state).toMatchObject({ user: null, isAuthenticated: false, lat: null, appCountryCode: null });
  expect(state).toMatchObject({ tempLocation: 'Select Location', blockedReason: 'fraud' });
});

test('what one user marked, drafted and visited does not reach the next', () => {
  const place = { lat: 3, lng: 101, address: 'Jalan 1' };
  const hers = [
    auth.setUser(aina),
    setFavourite({ restaurantId: 42, fvrtId: 1 }),
    startCheckout(identityOf(42)),
    setLastLocation(place),
    setCategories([{ id: 1, name: 'Malay', icon: '' }]),
  ];
  expect(run(...hers, auth.setUser({ ...aina, name: 'Aina B' })).favourites.items[42].isFavorite).toBe(true);

  for (const change of [auth.setUser({ ...aina, id: 8 }), auth.clearUser()]) {
    const next = run(...hers, change);
    expect(next.favourites.items).toEqual({});
    expect(next.checkout).toEqual({});
    expect(next.lastLocation.lastAddress).toBeNull();
    expect(next.categories.categories).toHaveLength(1);
  }
});

test('a choice reaches only its own order, and none that has been placed', () => {
  const [cart, again, placed] = [identityOf(1), identityOf(1, true), identityOf(2)];
  const payFor = (order: OrderIdentity) => setCheckoutDetails({ order, paymentMethod: 'wallet' });
  const { checkout } = run(startCheckout(cart), startCheckout(again), payFor(cart), payFor(placed));
  const methods = [cart, again, placed].map((order) => checkoutOf(order, checkout)?.paymentMethod);
  expect(methods).toEqual(['wallet', null, undefined]);
});

test.each([
  [1, 5, { isFavorite: true, fvrtId: 5 }],
  [true, 0, { isFavorite: true, fvrtId: null }],
  [0, null, { isFavorite: false, fvrtId: null }],
])('a server mark of %s with id %s', (isFavorite, fvrtId, mark) => {
  expect(run(hydrateFromServer({ restaurantId: 42, isFavorite, fvrtId })).favourites.items[42]).toEqual(mark);
});
