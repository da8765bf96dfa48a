import { isBottomSheetOpen } from '@/core/utils/bottomSheet';
import { payer } from '@/features/wallet/payer';
import { navigate, navigationRef } from './navigationRef';
import type { RootRoutes } from './rootRoutes';

/** Screens on which a rating would interrupt a payment or another rating. */
const UNDISTURBED: string[] = [
  'FpxBankSelection',
  'FpxPaymentWebView',
  'FpxPaymentReceipt',
  'OrderRating',
] satisfies (keyof RootRoutes)[];

/** Between two steps of a payment, none seems to run for a moment. */
const QUIET_MS = 500;

const waiting: number[] = [];
let timer: ReturnType<typeof setTimeout>;

/** Opens the rating of an order that has arrived, as soon as the customer is free for it. */
export function openRating(orderId: number): void {
  waiting.push(orderId);
  openWhenFree();
}

function openWhenFree(): void {
  clearTimeout(timer);
  if (waiting.length === 0 || isBusy()) return;
  timer = setTimeout(() => {
    const [orderId] = waiting.splice(0, 1);
    navigate({ name: 'OrderRating', params: { orderId } });
  }, QUIET_MS);
}

function isBusy(): boolean {
  const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  const isUndisturbed = state?.routes.some(({ name }) => UNDISTURBED.includes(name)) ?? false;
  return isUndisturbed || isBottomSheetOpen.get() || payer.get() !== null;
}

payer.subscribe(openWhenFree);
isBottomSheetOpen.subscribe(openWhenFree);
navigationRef.addListener('state', openWhenFree);
