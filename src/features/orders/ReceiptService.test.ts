import { shareOut } from '@/core/platform/links';
import { hook } from '@/core/platform/sandboxHook';
import type { FoodOrder } from '@/features/checkout/types';
import { ReceiptService } from './ReceiptService';
import type { ParcelOrder } from './types';

jest.mock('@/core/platform/links');

const noMoney = { riderTip: 0, voucherDiscountPrice: 0, priceByRedeemedPoints: 0, pointsUsedByOrder: 0 };
const dish = { menuName: 'Satay', optionsName: '', quantity: 2, commissionedPrice: 24, addons: [] };

const usualFood: object = {
  id: 90,
  dateAdded: '2026-12-31T23:30:00.000Z',
  orderType: 'delivery',
  userInfo: { address: 'Jalan Raja 1' },
  riderInfo: { name: 'Devi' },
  restaurantInfo: { name: 'Satay Pak Din' },
  menuData: [dish],
  deletedMenuData: [],
  totalMenuItem: 24,
  deliveryCharges: 4,
  cutleryPrice: 0,
  minCartDiff: 0,
  appliedDiscount: null,
  totalPayable: 28,
  note: '',
  ...noMoney,
};
const food = (fields: object) => ({ ...usualFood, ...fields }) as FoodOrder;

const usualParcel: object = {
  trackingNumber: 'ZVP7',
  dateAdded: '2026-12-20T17:15:00.000Z',
  orderStatus: 'delivered',
  basePrice: 6,
  distancePrice: 3.5,
  extraDistancePrice: 0,
  expressDeliveryPrice: 0,
  totalPrice: 9.5,
  ...noMoney,
};
const parcel = (fields: object) => ({ parcel: { ...usualParcel, ...fields } as ParcelOrder });

/** The receipt as lines of text. */
function read(order: FoodOrder | { parcel: ParcelOrder }): string[] {
  const page = new DOMParser().parseFromString(ReceiptService.generateReceiptHTML({ order }), 'text/html');
  expect(page.querySelector('script, b b, img')).toBeNull();
  const texts = (part: Element) => [...part.children].map(({ textContent }) => textContent).join(': ');
  return [...page.querySelectorAll('h2, .row, .line, .empty')].map((part) =>
    part.matches('.row, .line') ? texts(part) : String(part.textContent),
  );
}

const discount = { type: 'discount', discount: 10, title: '', savedPrice: 0, maxCapped: null };

test.each<[string, FoodOrder | { parcel: ParcelOrder }, string[], string[]]>([
  [
    'what was delivered, when and by whom',
    food({}),
    [
      'Delivery To: Jalan Raja 1',
      'Delivered By: Devi',
      'Satay: 2xRM 24.00',
      'Order Time: 31/12/2026 11:30 PM',
    ],
    ['Removed Items', 'Cutlery Charges: RM 0.00'],
  ],
  [
    'a pickup without dishes',
    food({ orderType: 'pickup', menuData: [], deliveryCharges: 0 }),
    ['Items (0)', 'No items', 'Order Type: Pickup', 'Subtotal (0 items): RM 24.00'],
    ['Delivery Information', 'Delivery Charges: RM 0.00'],
  ],
  [
    'the price of a line that has no other, and texts as they were written',
    food({
      menuData: [{ ...dish, commissionedPrice: 0, price: '12.5' }],
      note: '<img src=x> & <b>"soon"</b>',
    }),
    ['Satay: 2xRM 12.50', 'Note: <img src=x> & <b>"soon"</b>'],
    [],
  ],
  [
    "the voucher's saving where the discount names none",
    food({
      appliedDiscount: { ...discount, type: 'new_kind' },
      voucherDiscountPrice: 3,
      pointsUsedByOrder: 250,
    }),
    [
      'Applied Discount: Discount Applied',
      'Discount: -RM 3.00',
      'Points Used: 250 pts: ',
      'TOTAL PAID: RM 28.00',
    ],
    ['Points Redeemed: -RM 0.00'],
  ],
  [
    'a parcel with all that costs more',
    parcel({
      extraDistancePrice: 4.5,
      expressDeliveryPrice: 3,
      riderTip: 2,
      orderStatus: 'out_for_delivery',
    }),
    [
      'Delivery Information',
      'Package Delivery Service⚡ Express Delivery: 1xRM 6.00',
      'Extra Distance Charges: RM 4.50',
      'Order Status: Out_for_delivery',
      'Extra Distance: RM 4.50',
      'Express Delivery: RM 3.00',
      'Rider Tip: RM 2.00',
      'TOTAL PAID: RM 9.50',
    ],
    ['Delivered By: ', 'Voucher Discount: -RM 0.00'],
  ],
])('a receipt shows %s', (_what, order, shown, missing) => {
  const lines = read(order);
  expect(lines).toEqual(expect.arrayContaining(shown));
  expect(lines.filter((line) => missing.includes(line))).toEqual([]);
});

test.each([
  ['ios', 17, true],
  ['android', 29, true],
  ['android', 28, false],
] as const)('%s %s writes files without asking: %s', async (variant, version, isFree) => {
  Object.assign(hook, { permissions: { writeStorage: 'denied' }, onRequest: { writeStorage: 'denied' } });
  expect(await ReceiptService.requestStoragePermission(variant, version)).toBe(isFree);
});

test.each(['shared', 'User did not share'])('no receipt stays on the phone: %s', async (ending) => {
  jest.useFakeTimers();
  URL.createObjectURL = () => 'blob:receipt';
  URL.revokeObjectURL = jest.fn();
  if (ending !== 'shared') jest.mocked(shareOut).mockRejectedValueOnce(new Error(ending));
  await ReceiptService.shareReceiptAsPDF({ order: food({}) });
  // The other app may still read it.
  expect(URL.revokeObjectURL).not.toHaveBeenCalled();
  jest.runAllTimers();
  expect(URL.revokeObjectURL).toHaveBeenCalledWith('blob:receipt');
});
