import type { Translate } from '@/core/i18n/useTranslate';
import { amountIn, roundToSen } from '@/core/utils/money';
import type { PricedOrder } from '../../paymentApi';
import type { AddonChoice, RuvoTandlePaymentUpdate, RuvoTandlePriceRequest } from '../../types';

/** What the customer has chosen on the payment screen. */
export type PaymentChoices = {
  addons: AddonChoice;
  bundleItemIds: number[];
  carNo: string;
  carBrand: string;
  /** Picture of the platform's code for returns. */
  returnCode: string | null;
};

export const NO_CHOICES: PaymentChoices = {
  addons: {
    cartDoubleWrappingProtectionEnabled: false,
    cartBundleItemEnabled: false,
    cartThrowAwayPackingEnabled: false,
    cartHelpReturnDefectiveItemCourierEnabled: false,
    cartDropOffToMyCarEnabled: false,
  },
  bundleItemIds: [],
  carNo: '',
  carBrand: '',
  returnCode: null,
};

const MOST_BUNDLED = 2;

/** Bundles an order, or takes it out again. Nothing happens when the bag is full. */
export function toggleBundled(bundled: number[], id: number): number[] {
  if (bundled.includes(id)) return bundled.filter((other) => other !== id);
  return bundled.length < MOST_BUNDLED ? [...bundled, id] : bundled;
}

/**
 * Orders that were finished meanwhile cannot be bundled. When all that were chosen are gone, there is no bundle to
 * pay for.
 */
export function possibleChoices(choices: PaymentChoices, otherIds: number[]): PaymentChoices {
  const { addons } = choices;
  const bundleItemIds = choices.bundleItemIds.filter((id) => otherIds.includes(id));
  const isEmptied = bundleItemIds.length === 0 && choices.bundleItemIds.length > 0;
  const cartBundleItemEnabled = addons.cartBundleItemEnabled && otherIds.length > 0 && !isEmptied;
  return { ...choices, addons: { ...addons, cartBundleItemEnabled }, bundleItemIds };
}

/** What the add-ons still need, as a text for the customer. */
export function findGap(choices: PaymentChoices, t: Translate): string | null {
  const { addons, carNo, carBrand, returnCode } = choices;
  if (addons.cartHelpReturnDefectiveItemCourierEnabled && !returnCode) {
    return t('ruvoTandle.checkout.uploadReturnQRCode');
  }
  if (!addons.cartDropOffToMyCarEnabled) return null;
  if (!carNo.trim()) return 'Please enter your car plate number';
  return carBrand.trim() ? null : 'Please enter your car brand / model';
}

export function toPriceRequest(
  { addons }: PaymentChoices,
  cityId: number,
  hasInspection: boolean,
): RuvoTandlePriceRequest {
  return {
    cityId,
    orderType: 'delivery',
    zavitoProtectionEnabled: hasInspection,
    isRedeemedPoint: false,
    extraDistInKM: 0,
    riderTip: 0,
    voucherCodeId: null,
    ...addons,
  };
}

/** What the customer pays: shown, charged and asked for at the bank. */
export const sumOf = ({ totalPrice, order }: PricedOrder) =>
  roundToSen(totalPrice + (amountIn(order.storeServicePrice) ?? 0));

type UnpaidUpdate = Omit<RuvoTandlePaymentUpdate, 'paymentKey' | 'paymentTypeId' | 'paymentTypeName'>;

export function toPaymentUpdate(
  { addons, bundleItemIds, carNo, carBrand }: PaymentChoices,
  cityId: number,
  returnDefectiveQRUrl: string | null,
): UnpaidUpdate {
  return {
    isPaymentProceed: true,
    cityId,
    ...addons,
    returnDefectiveQRUrl,
    ...(addons.cartBundleItemEnabled && { bundleItemIds }),
    ...(addons.cartDropOffToMyCarEnabled && { carNo: carNo.trim().toUpperCase(), carBrand: carBrand.trim() }),
  };
}
