import type { NavigationState, PartialState } from '@react-navigation/native';
import { bookingsTab } from '@/core/utils/bookingsTab';
import type { FpxOrderType } from './types';

const MONTHS = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];

/** Turns the bank's 14 digits (year to second) into "15 Mar 2027  ·  02:30 PM". */
export function formatFpxDate(text = ''): string {
  const [, year, month, day, hour, minute] = /^(.{4})(..)(..)(..)(..)../.exec(text) ?? [];
  if (!year) return text;
  const shownHour = String(Number(hour) % 12 || 12).padStart(2, '0');
  const half = Number(hour) < 12 ? 'AM' : 'PM';
  return `${day} ${MONTHS[Number(month) - 1] ?? month} ${year}  ·  ${shownHour}:${minute} ${half}`;
}

type Exit = {
  name: keyof ReactNavigation.RootParamList;
  params?: object;
  state?: PartialState<NavigationState>;
}[];

const wallet = (): Exit[number] => ({ name: 'Main', params: { screen: 'Wallet' } });
const parcels = (): Exit => [{ name: 'Main' }, { name: 'ExpressOrders' }];

/**
 * Where to go after the payment, by what was paid. Each is a whole stack, the last screen on top. They are made
 * anew each time: a navigator follows the same `params` only once.
 */
const exits: Record<FpxOrderType | 'parcel' | 'none', () => Exit> = {
  food: () => [{ name: 'Main', params: { screen: 'Orders' } }],
  express: parcels,
  parcel: parcels,
  service: () => [{ name: 'Main' }, { name: 'ServicesStack', state: { routes: [bookingsTab()] } }],
  ruvotandle: () => [{ name: 'Main' }, { name: 'RuvoTandleOrders' }],
  billing: () => [wallet(), { name: 'BillingAndTopupHistory' }],
  credit: () => [wallet()],
  none: () => [{ name: 'Main' }],
};

/** For the navigator's `reset`. */
export function exitOf(orderType: keyof typeof exits) {
  const routes = (exits[orderType] ?? exits.none)();
  return { index: routes.length - 1, routes };
}
