/*
 * Keeps the assisted shopping orders and walks each one through a fixed row of steps. The
 * otherSide pair plays the staff: next names the status that follows, and after writes what comes
 * with it, refunds a cancelled order and tells the customer. The walk halts at payment_pending,
 * where afterStep has set the service fee and the total. From there the offer made by offerPayment
 * takes over: it checks the customer's choices, takes the payment, sets payment_proceed and hands
 * the order back to the other side.
 */
import { roundToSen } from '@/core/utils/money';
import type {
  AddonChoice,
  AddonPrices,
  RuvoTandleParcel,
  RuvoTandlePaymentUpdate,
  RuvoTandleTimeLog,
} from '@/features/assisted-shopping/types';
import { awaitOtherSide } from '../../core/otherSide';
import { push } from '../../core/pushes';
import { type Item, Records } from '../../core/records';
import { refuse } from '../../core/refusals';
import type { Offer } from '../cardPayments';
import { payOrder, refundOrder } from '../wallet/payments';
import { addonPrices, INSPECTION_PRICE } from './lookups';

/**
 * The two prices are taken out of the parcel type and declared again as plain numbers, so the sums
 * below can add them directly.
 */
export type ShoppingOrder = Item &
  Omit<RuvoTandleParcel, 'storeServicePrice' | 'zavitoProtectionPrice'> & {
    userId: number;
    status: string;
    dateAdded: string;
    paymentTypeName: string;
    storeServicePrice: number;
    zavitoProtectionPrice: number;
    totalPrice: number;
    timeLogs: RuvoTandleTimeLog[];
    bundleItemIds: number[];
  };

export const shoppingOrders = new Records<ShoppingOrder>('shoppingOrders');

/**
 * The order here is the order of the walk, because next takes the entry after the current status.
 */
const STEPS = [
  'pending',
  'arrived',
  'inspection',
  'payment_pending',
  'payment_proceed',
  'stored',
  'delivered',
];

export const isOngoing = ({ status }: ShoppingOrder) => status !== 'delivered' && status !== 'cancelled';

/** What the staff photographs at each step. */
const PHOTOS: Record<string, Partial<ShoppingOrder>> = {
  arrived: { arrivedProofUrl: '/pictures/photos/parcel-arrived.webp' },
  inspection: {
    orderDetailUrl: '/pictures/photos/order-page.webp',
    productDescriptionUrl: '/pictures/photos/receipt.webp',
    productItemUrl: '/pictures/photos/headphones.webp',
    unboxingVideoUrl: '/pages/unboxing.mp4',
  },
  payment_pending: {
    digitalWeightUrl: '/pictures/photos/parcel-on-scale.webp',
    sizeProofUrl: '/pictures/photos/parcel-measured.webp',
  },
  delivered: { deliveredProofUrl: '/pictures/photos/collected-parcel.webp' },
};

const SERVICE_FEE = 12.3;

/** Describes payment and refund in the wallet's history. */
const inWallet = { orderType: 'parcel', restaurantName: 'Ruvo Tandle' };

shoppingOrders.otherSide = {
  next({ status, zavitoProtectionPrice }) {
    // Only the customer can go on from here.
    if (status === 'payment_pending' || status === 'delivered' || status === 'cancelled') return undefined;
    // A status that is not in STEPS has index -1 and would start again at 'pending'. The return
    // above keeps 'cancelled' from doing so.
    const next = STEPS[STEPS.indexOf(status) + 1];
    // Without a paid inspection that step is skipped: an order in 'arrived' with a
    // zavitoProtectionPrice of 0 goes straight to 'payment_pending'.
    return { status: next === 'inspection' && !zavitoProtectionPrice ? 'payment_pending' : next };
  },
  after(order, before) {
    const { id, userId, status, totalPrice } = order;
    if (status === before.status) return;
    // The fields from afterStep hold no status, so this change leaves the new status as it is.
    shoppingOrders.change(id, afterStep(order, new Date().toISOString()));
    if (status === 'cancelled') refundOrder(order, totalPrice, inWallet);
    push(userId, { type: 'ruvo_tandle_status_update', parcelId: String(id), status });
  },
};

/** The fields that change with a new status. */
export function afterStep(order: ShoppingOrder, date: string): Partial<ShoppingOrder> {
  const { status, timeLogs, storeServicePrice, cancelReason } = order;
  // A fee already on the order is kept, while 0 counts as not set and becomes 12.30. With extras
  // of 5, the total at 'payment_pending' is then 17.30.
  const fee = storeServicePrice || SERVICE_FEE;
  return {
    ...PHOTOS[status],
    timeLogs: [...timeLogs, { id: timeLogs.length + 1, status, dateAdded: date }],
    ...(status === 'payment_pending' && {
      storeServicePrice: fee,
      totalPrice: roundToSen(fee + extrasOf(order)),
    }),
    ...(status === 'cancelled' && {
      cancelReason:
        cancelReason ?? 'The parcel holds a power bank, which may not be flown across the border.',
    }),
  };
}

const addonNames = Object.keys(addonPrices) as (keyof AddonPrices)[];

/** What an order costs besides the service fee. */
export const extrasOf = (order: Partial<ShoppingOrder>) =>
  addonNames.reduce((sum, name) => sum + Number(order[name] ?? 0), order.zavitoProtectionPrice ?? 0);

/**
 * Relies on both keys sharing a stem, so that "somethingPrice" leads to "somethingEnabled". The
 * cast hides a mismatch from the type checker, and such an add-on would be priced at 0.
 */
const enabledOf = (price: keyof AddonPrices) => price.replace('Price', 'Enabled') as keyof AddonChoice;

/** The chosen add-ons, the inspection, and their sum, which is without the service fee. */
export function priceAddons(choice: AddonChoice, hasInspection: boolean) {
  // Add-ons that are not chosen get 0 instead of being left out, so that storing the result also
  // overwrites an earlier price.
  const chosen = Object.entries(addonPrices).map(([name, price]) => [
    name,
    choice[enabledOf(name as keyof AddonPrices)] ? price : 0,
  ]);
  const prices = Object.fromEntries(chosen) as Required<AddonPrices>;
  const zavitoProtectionPrice = hasInspection ? INSPECTION_PRICE : 0;
  const sum = Object.values(prices).reduce((total, price) => total + price, zavitoProtectionPrice);
  return { ...prices, zavitoProtectionPrice, totalPrice: roundToSen(sum) };
}

/** The payment of an order that has been weighed. */
export function offerPayment(
  id: number,
  update: RuvoTandlePaymentUpdate,
  userId: number,
): Offer<ShoppingOrder> {
  // Changes nothing, so it can be asked repeatedly. The service fee is added here because
  // priceAddons leaves it out.
  function price() {
    const order = shoppingOrders.get(id, userId);
    if (order.status !== 'payment_pending') refuse('This order does not wait for a payment.');
    checkDetails(order, update);
    const { totalPrice } = priceAddons(update, order.zavitoProtectionPrice > 0);
    return roundToSen(totalPrice + order.storeServicePrice);
  }

  function make() {
    const { paymentTypeName, bundleItemIds = [], carNo = null, carBrand = null } = update;
    // Runs all checks again before any money moves, so an order that has left 'payment_pending'
    // since the price was shown is refused without a charge.
    const amount = price();
    payOrder({ userId, paymentTypeName }, amount, inWallet);
    const order = shoppingOrders.get(id, userId);
    // This totalPrice lacks the service fee. It is split off so that the stored total is the
    // amount really paid.
    const { totalPrice, ...prices } = priceAddons(update, order.zavitoProtectionPrice > 0);
    const paid = { ...prices, paymentTypeName, bundleItemIds, carNo, carBrand, totalPrice: amount };
    const changed = shoppingOrders.change(id, { ...paid, status: 'payment_proceed' });
    awaitOtherSide(shoppingOrders, changed);
    // Adds the log entry for 'payment_proceed', as after does for the steps of the staff.
    return shoppingOrders.change(id, afterStep(changed, new Date().toISOString()));
  }

  return { price, make };
}

function checkDetails(
  { id, userId, warehouseAddress }: ShoppingOrder,
  update: RuvoTandlePaymentUpdate,
): void {
  // An order can be bundled only with other ongoing orders of the same customer in the same
  // warehouse.
  const others = shoppingOrders
    .all(userId)
    .filter((order) => order.id !== id && order.warehouseAddress === warehouseAddress && isOngoing(order));
  const { bundleItemIds = [], carNo, carBrand, returnDefectiveQRUrl } = update;
  const isOther = (wanted: number) => others.some((order) => order.id === wanted);
  // An empty list passes, since every is true for it. Three ids are refused even if each one fits.
  if (bundleItemIds.length > 2 || !bundleItemIds.every(isOther)) refuse('These orders cannot be bundled.');
  if (update.cartDropOffToMyCarEnabled && !(carNo && carBrand)) refuse('Please tell us about your car.');
  if (update.cartHelpReturnDefectiveItemCourierEnabled && !returnDefectiveQRUrl?.startsWith('http')) {
    refuse('Please send the return QR code.');
  }
}
