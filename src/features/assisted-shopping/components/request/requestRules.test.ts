import type { Translate } from '@/core/i18n/useTranslate';
import { setHelpStoreDetails } from '@/core/store/helpStoreSlice';
import { rootReducer } from '@/core/store/rootReducer';
import { getFirstValidationError, type HelpStoreRequest, picturesOf, toCreateRequest } from './requestRules';

const keys = ((key: string) => key) as Translate;

const complete: Partial<HelpStoreRequest> = {
  selectedCity: 'Miri',
  selectedCityId: 2,
  selectedCollectionPoint: '27, Jalan Merbau',
  selectedWarehouseId: 5,
  selectedPlatform: 'Pasar Pintar',
  selectedShoppingPlatformId: 2,
  selectedCourier: 'Pantas Express',
  selectedCourierProviderId: 1,
  trackingNumber: ' MY 12-3 ',
  sellerDetailsImage: 'a',
  storeScreenshotImage: 'b',
  itemScreenshotImage: 'c',
  refundTimeframeDate: new Date(2027, 1, 3, 23, 30).toISOString(),
};

const requestWith = (fields: Partial<HelpStoreRequest>) =>
  rootReducer(undefined, setHelpStoreDetails({ ...complete, ...fields })).helpStore;

test.each<[Partial<HelpStoreRequest>, string | null]>([
  [{}, null],
  [{ selectedCollectionPoint: null, trackingNumber: '' }, 'ruvoTandle.validation.selectCollectionPoint'],
  [{ trackingNumber: '  ' }, 'ruvoTandle.validation.enterTracking'],
  [{ itemScreenshotImage: null }, null],
  [{ zavitoProtection: true }, null],
  [{ zavitoProtection: true, itemScreenshotImage: null }, 'ruvoTandle.validation.uploadProduct'],
  [{ zavitoProtection: true, refundTimeframeDate: null }, 'ruvoTandle.validation.selectRefundTimeframe'],
])('a request with %j needs %s', (fields, expected) => {
  expect(getFirstValidationError(requestWith(fields), keys)).toBe(expected);
});

test('pictures and deadline are sent only for an inspection, the deadline as the day that was shown', () => {
  const send = (fields: Partial<HelpStoreRequest>) => {
    const request = requestWith(fields);
    return toCreateRequest(request, picturesOf(request));
  };
  const plain = { orderDetailImageUrl: null, productImageUrl: null, platformRefundTime: '' };
  expect(send({})).toMatchObject({ cityId: 2, warehouseId: 5, trackingId: 'MY12-3', ...plain });
  const inspected = { orderDetailImageUrl: 'a', productImageUrl: 'c', platformRefundTime: '2027-02-03' };
  expect(send({ zavitoProtection: true })).toMatchObject(inspected);
  expect(send({ selectedWarehouseId: null })).toBeNull();
});
