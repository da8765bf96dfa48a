/*
 * Seeds customer 7 with past orders when the module loads. A row holds a date counted back from
 * today, the dishes and, where needed, a More object. The loop at the end merges that object over
 * the defaults (delivered, to the door) and hands the result to addDemoOrder. Rows are added from
 * the oldest to the newest.
 */
import type { LocalOrderMenuItem } from '@/features/restaurant/types';
import { daysFromNow } from '../../core/dates';
import { newId } from '../../core/records';
import { addDemoOrder, type DemoOrder } from './demoOrders';
import { usualLine } from './lines';

type More = Partial<DemoOrder>;

/**
 * isRated sits under fields because it belongs to the stored order and not to DemoOrder. Spreading
 * is shallow, so a row with its own fields object would lose this flag; the row that sets
 * deletedLines therefore repeats isRated: 1.
 */
const rated: More = { fields: { isRated: 1 } };
const cancelled: More = { status: 'cancelled' };
/**
 * Rows that name no payment method fall back to 'cod' in addDemoOrder.
 */
const byWallet: More = { paymentTypeName: 'vuzezuzed' };
/**
 * Makes addDemoOrder leave out the rider steps and the destination.
 */
const pickup: More = { orderType: 'pickup' };

/** Aina's orders, the newest last: date, dishes and anything unusual. */
const history: [date: string, dishes: LocalOrderMenuItem[], more?: More][] = [
  [daysFromNow(-118, '12:10'), [usualLine(4201), usualLine(4219)], { ...rated, ...byWallet }],
  [daysFromNow(-111, '19:35'), [usualLine(5901), usualLine(5908), usualLine(5909)], rated],
  [daysFromNow(-104, '13:05'), [usualLine(4306), usualLine(4308)], cancelled],
  [daysFromNow(-97, '20:20'), [usualLine(5104), usualLine(5108, 4)], rated],
  [daysFromNow(-92, '12:45'), [usualLine(4802), usualLine(4808)], { ...rated, ...byWallet }],
  [daysFromNow(-85, '18:55'), [usualLine(5601, 2), usualLine(5602), usualLine(5609, 2)], rated],
  [daysFromNow(-79, '09:15'), [usualLine(4701, 2), usualLine(4702), usualLine(4709, 2)], pickup],
  [daysFromNow(-73, '19:10'), [usualLine(5801, 2), usualLine(5808, 2)], rated],
  [daysFromNow(-66, '12:30'), [usualLine(5301), usualLine(5308)], rated],
  [daysFromNow(-61, '20:05'), [usualLine(6002), usualLine(6007)], { ...cancelled, ...byWallet }],
  [daysFromNow(-54, '16:20'), [usualLine(6401, 3)], rated],
  [daysFromNow(-49, '12:55'), [usualLine(6302), usualLine(6308)], { ...rated, ...byWallet }],
  [daysFromNow(-43, '19:45'), [usualLine(6101), usualLine(6108, 2)], rated],
  [daysFromNow(-38, '13:15'), [usualLine(5001, 3), usualLine(5006), usualLine(5009, 3)], rated],
  [daysFromNow(-33, '18:40'), [usualLine(4501), usualLine(4505)], { ...rated, paymentTypeName: 'google' }],
  [daysFromNow(-27, '12:20'), [usualLine(5402, 2), usualLine(5409)], { ...rated, ...byWallet }],
  [daysFromNow(-22, '15:35'), [usualLine(6202), usualLine(6209, 2)], { ...rated, ...pickup }],
  [daysFromNow(-19, '19:25'), [usualLine(5501, 2), usualLine(5509, 2)], { ...rated, ...byWallet }],
  [
    daysFromNow(-16, '20:40'),
    [usualLine(5704), usualLine(5706)],
    { ...cancelled, paymentTypeName: 'razorpay' },
  ],
  [daysFromNow(-13, '12:15'), [usualLine(5202), usualLine(5207), usualLine(5208)], rated],
  [
    daysFromNow(-10, '19:05'),
    [usualLine(4902), usualLine(4908, 2)],
    {
      paymentTypeName: 'stripe',
      fields: { isRated: 1, deletedLines: [{ ...usualLine(4906), id: newId() }] },
    },
  ],
  [daysFromNow(-7, '08:50'), [usualLine(6601), usualLine(6603)], { ...rated, ...pickup, ...byWallet }],
  [daysFromNow(-5, '13:30'), [usualLine(4401), usualLine(4406), usualLine(4407)], cancelled],
  [daysFromNow(-3, '23:30'), [usualLine(4207), usualLine(4220, 2)], byWallet],
  [
    daysFromNow(-1, '12:40'),
    [{ ...usualLine(4202, 2), addonsIdz: [3, 9] }, usualLine(4204), usualLine(4219, 2)],
    {
      riderTip: 2,
      voucherCodeId: 1,
      isRedeemedPoint: true,
      paymentTypeName: 'stripe',
      fields: { note: 'Gate 2, blue door <b>behind</b> the surau & ring twice' },
    },
  ],
];

for (const [date, menuData, more] of history) {
  // The restaurant's id is the dish id without its last two digits: 4219 / 100 = 42.19, floored to
  // 42. The first dish decides, so a row needs at least one dish and must not mix restaurants.
  const restaurantId = Math.floor(menuData[0].menuId / 100);
  // more is spread last so that it wins over the defaults: a cancelled row replaces 'delivered', a
  // pickup row 'delivery'.
  addDemoOrder({
    userId: 7,
    date,
    status: 'delivered',
    restaurantId,
    menuData,
    orderType: 'delivery',
    ...more,
  });
}
