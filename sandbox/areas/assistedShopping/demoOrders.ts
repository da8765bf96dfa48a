import { daysFromNow } from '../../core/dates';
import { couriers, warehouses } from './lookups';
import { afterStep, extrasOf, type ShoppingOrder, shoppingOrders } from './orders';

const AINA = 7;
const BEN = 8;

type Extra = Partial<ShoppingOrder>;

/** An order that has gone through these steps, one a day. */
function addDemo(userId: number, daysAgo: number, steps: string[], extra: Extra = {}): ShoppingOrder {
  const warehouse = warehouses.get(1 + (daysAgo % 3));
  const order = shoppingOrders.add({
    userId,
    status: steps[0],
    dateAdded: daysFromNow(-daysAgo, '10:15'),
    name: couriers[daysAgo % 9].name,
    cityName: 'Kuala Lumpur',
    trackingId: `MY${String(daysAgo * 7919).padStart(9, '4')}`,
    trackingLinkUrl: '/pages/tracking.html',
    pin: String(100000 + daysAgo * 3571),
    warehouseAddress: warehouse.address,
    warehouseLat: warehouse.lat,
    warehouseLng: warehouse.lng,
    paymentTypeName: 'cod',
    storeServicePrice: 0,
    zavitoProtectionPrice: 0,
    totalPrice: extrasOf(extra),
    timeLogs: [],
    bundleItemIds: [],
    ...extra,
  });
  steps.forEach((status, day) => {
    const changed = shoppingOrders.change(order.id, { status });
    const date = day === 0 ? order.dateAdded : daysFromNow(day - daysAgo, '15:04');
    shoppingOrders.change(order.id, afterStep(changed, date));
  });
  return shoppingOrders.get(order.id, userId);
}

const weighed = ['pending', 'arrived', 'payment_pending'];
const inspected = ['pending', 'arrived', 'inspection', 'payment_pending'];
const paid = { paymentTypeName: 'stripe' };

addDemo(AINA, 1, ['pending']);
addDemo(AINA, 2, ['pending', 'arrived']);
addDemo(AINA, 3, ['pending', 'arrived', 'inspection'], { zavitoProtectionPrice: 10 });
addDemo(AINA, 4, weighed);
addDemo(AINA, 5, [...weighed, 'payment_proceed'], paid);
addDemo(AINA, 7, [...weighed, 'payment_proceed', 'stored']);
const bundled = [12, 13].map((daysAgo) =>
  addDemo(AINA, daysAgo, [...weighed, 'payment_proceed', 'delivered'], paid),
);
addDemo(AINA, 11, [...inspected, 'payment_proceed', 'stored', 'delivered'], {
  ...paid,
  zavitoProtectionPrice: 10,
  cartBundleItemPrice: 2,
  cartDropOffToMyCarPrice: 3,
  carNo: 'WXY 1234',
  carBrand: 'Myvi, silver',
  bundleItemIds: bundled.map(({ id }) => id),
});
addDemo(AINA, 20, ['pending', 'arrived', 'cancelled']);

addDemo(BEN, 4, weighed);
