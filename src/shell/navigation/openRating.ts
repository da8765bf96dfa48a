import { isTyping } from '@/core/platform/isTyping';
import { isBottomSheetOpen } from '@/core/utils/bottomSheet';
import { payer } from '@/features/payments/payer';
import { navigate, navigationRef } from './navigationRef';
import type { RootRoutes } from './rootRoutes';

/** Screens on which a rating would interrupt a payment, another rating or a long form between two of its fields. */
const UNDISTURBED: string[] = [
  'FpxBankSelection',
  'FpxPaymentWebView',
  'FpxPaymentReceipt',
  'OrderRating',
  'Einvoice',
] satisfies (keyof RootRoutes)[];

/** Between two steps of a payment, none seems to run for a moment. */
const QUIET_MS = 500;

const waiting = new Set<number>();
let timer: ReturnType<typeof setTimeout>;

/** Opens the rating of an order that has arrived, as soon as the customer is free for it. */
export function openRating(orderId: number): void {
  const isOpen = openScreens().some(({ name, params }) => {
    const { orderId: rated }: { orderId?: number } = params ?? {};
    return name === 'OrderRating' && rated === orderId;
  });
  if (!isOpen) waiting.add(orderId);
  openWhenFree();
}

function openWhenFree(): void {
  clearTimeout(timer);
  const [orderId] = waiting;
  if (orderId === undefined || isBusy()) return;
  timer = setTimeout(() => {
    waiting.delete(orderId);
    navigate({ name: 'OrderRating', params: { orderId } });
  }, QUIET_MS);
}

const isBusy = () =>
  payer.get() !== null ||
  isBottomSheetOpen.get() ||
  isTyping.get() ||
  openScreens().some(({ name }) => UNDISTURBED.includes(name));

const openScreens = (): { name: string; params?: object }[] =>
  (navigationRef.isReady() && navigationRef.getRootState()?.routes) || [];

payer.subscribe(openWhenFree);
isBottomSheetOpen.subscribe(openWhenFree);
isTyping.subscribe(openWhenFree);
navigationRef.addListener('state', openWhenFree);
