import type { Translate } from '@/core/i18n/useTranslate';
import type { RootState } from '@/core/store/rootReducer';
import { withoutMarks } from '@/core/utils/phoneNumber';
import { formatDate } from '@/core/utils/times';
import type { RuvoTandleCreateRequest } from '../../types';

export type HelpStoreRequest = RootState['helpStore'];

const isBlank = (text: string | null) => !text?.trim();

/** What the form still needs, the first thing first. */
export function getFirstValidationError(request: HelpStoreRequest, t: Translate): string | null {
  const { zavitoProtection: isInspected } = request;
  if (isBlank(request.selectedCity)) return t('ruvoTandle.validation.selectCity');
  if (isBlank(request.selectedCollectionPoint)) return t('ruvoTandle.validation.selectCollectionPoint');
  if (isBlank(request.selectedPlatform)) return t('ruvoTandle.validation.selectPlatform');
  if (isBlank(request.selectedCourier)) return t('ruvoTandle.validation.selectCourier');
  if (isBlank(request.trackingNumber)) return t('ruvoTandle.validation.enterTracking');
  if (!isInspected) return null;
  if (!request.sellerDetailsImage) return t('ruvoTandle.validation.uploadOrderDetails');
  if (!request.storeScreenshotImage) return t('ruvoTandle.validation.uploadReceipt');
  if (!request.itemScreenshotImage) return t('ruvoTandle.validation.uploadProduct');
  if (!request.refundTimeframeDate) return t('ruvoTandle.validation.selectRefundTimeframe');
  return null;
}

/** The three pictures for the inspection; without one, none is sent. */
export const picturesOf = (request: HelpStoreRequest): (string | null)[] =>
  request.zavitoProtection
    ? [request.sellerDetailsImage, request.storeScreenshotImage, request.itemScreenshotImage]
    : [null, null, null];

/** Null when something is missing that the form does not let pass. */
export function toCreateRequest(
  request: HelpStoreRequest,
  [orderDetailImageUrl, receiptDetailImageUrl, productImageUrl]: (string | null)[],
): RuvoTandleCreateRequest | null {
  const { selectedWarehouseId, selectedShoppingPlatformId, selectedCourierProviderId } = request;
  const { zavitoProtection, refundTimeframeDate } = request;
  const trackingId = withoutMarks(request.trackingNumber).replace(/\s/g, '');
  const isComplete = !zavitoProtection || refundTimeframeDate;
  if (!selectedWarehouseId || !selectedShoppingPlatformId || !selectedCourierProviderId) return null;
  if (!trackingId || !isComplete) return null;
  return {
    type: 'store',
    cityId: request.selectedCityId ?? DEFAULT_CITY,
    warehouseId: selectedWarehouseId,
    shopingPlatformId: selectedShoppingPlatformId,
    courierProviderId: selectedCourierProviderId,
    trackingId,
    zavitoProtectionEnabled: zavitoProtection,
    orderDetailImageUrl,
    receiptDetailImageUrl,
    productImageUrl,
    paymentTypeId: 1,
    paymentTypeName: 'cod',
    paymentKey: null,
    platformRefundTime: zavitoProtection ? dayOf(refundTimeframeDate, 'yyyy-MM-dd') : '',
    isRedeemedPoint: false,
    voucherCodeId: null,
    contactPreference: request.contactPreference,
  };
}

/** The city that is sent as long as the customer has not chosen one. */
export const DEFAULT_CITY = 1;

/** The day that was chosen, by the device's clock. */
export const dayOf = (chosen: string | null, pattern = 'dd MMM yyyy') =>
  chosen ? formatDate(new Date(chosen), pattern) : '';
