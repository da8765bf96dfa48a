import type { Translate } from '@/core/i18n/useTranslate';
import {
  findGap,
  NO_CHOICES,
  possibleChoices,
  sumOf,
  toggleBundled,
  toPaymentUpdate,
} from './paymentChoices';

test('two orders fit into a bag, in the order in which they were chosen', () => {
  let bundled: number[] = [];
  const steps = [4, 2, 9, 4, 9].map((id) => {
    bundled = toggleBundled(bundled, id);
    return bundled;
  });
  expect(steps).toEqual([[4], [4, 2], [4, 2], [2], [2, 9]]);
});

test('orders that are gone are not bundled, and without any nothing is paid for bundling', () => {
  const addons = { ...NO_CHOICES.addons, cartBundleItemEnabled: true, cartThrowAwayPackingEnabled: true };
  const choices = { ...NO_CHOICES, addons, bundleItemIds: [2, 3] };
  expect(possibleChoices(choices, [1, 3])).toMatchObject({ addons, bundleItemIds: [3] });
  for (const others of [[], [1]]) {
    const { addons: left } = possibleChoices(choices, others);
    expect(left).toEqual({ ...NO_CHOICES.addons, cartThrowAwayPackingEnabled: true });
  }
  expect(possibleChoices({ ...choices, bundleItemIds: [] }, [1]).addons).toEqual(addons);
});

test('bundle and car are sent only with their add-on', () => {
  const choices = { ...NO_CHOICES, bundleItemIds: [3], carNo: ' wxy 1234 ', carBrand: 'Myvi' };
  const plain = toPaymentUpdate(choices, 1, null);
  for (const field of ['bundleItemIds', 'carNo', 'carBrand']) expect(plain).not.toHaveProperty(field);
  const addons = { ...choices.addons, cartBundleItemEnabled: true, cartDropOffToMyCarEnabled: true };
  const full = { bundleItemIds: [3], carNo: 'WXY 1234', carBrand: 'Myvi' };
  expect(toPaymentUpdate({ ...choices, addons }, 1, null)).toMatchObject(full);
});

test.each([
  ['cartHelpReturnDefectiveItemCourierEnabled', {}, 'ruvoTandle.checkout.uploadReturnQRCode'],
  ['cartDropOffToMyCarEnabled', { carNo: ' ', carBrand: 'Myvi' }, 'Please enter your car plate number'],
  ['cartDropOffToMyCarEnabled', { carNo: 'WXY 1234' }, 'Please enter your car brand / model'],
  ['cartDropOffToMyCarEnabled', { carNo: 'WXY 1234', carBrand: 'Myvi' }, null],
])('%s with %j needs: %s', (addon, details, gap) => {
  const choices = { ...NO_CHOICES, ...details, addons: { ...NO_CHOICES.addons, [addon]: true } };
  expect(findGap(choices, ((key: string) => key) as Translate)).toBe(gap);
});

test('the sum has no noise of binary fractions', () => {
  expect(sumOf({ totalPrice: 7.4, order: { id: 1, storeServicePrice: '12.3' } })).toBe(19.7);
});
