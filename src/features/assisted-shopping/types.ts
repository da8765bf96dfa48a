import type { PagedRecords } from '@/core/api/types';

/** Something to choose from a list. */
export type Option = { id: number; name: string };

/** Where parcels are kept until they are collected. */
export type RuvoTandleWarehouse = {
  id: number;
  address: string;
  /** Decimal text, or nothing for a point that is not on the map. */
  lat?: string | null;
  lng?: string | null;
  /** Only 1 means that it takes parcels. */
  isEnabled: number;
};

export type ParcelSizePrice = {
  id: number;
  size: string;
  weightRange: string;
  priceMYR: number;
  estBND: number;
};

type ContactPreference = 'whatsapp' | 'call' | 'both';

export type RuvoTandleCreateRequest = {
  type: 'store';
  cityId: number;
  warehouseId: number;
  /** Spelled as the backend wants it. */
  shopingPlatformId: number;
  courierProviderId: number;
  trackingId: string;
  zavitoProtectionEnabled: boolean;
  orderDetailImageUrl: string | null;
  receiptDetailImageUrl: string | null;
  productImageUrl: string | null;
  paymentTypeId: 1;
  paymentTypeName: 'cod';
  paymentKey: null;
  /** The last day for a refund, `yyyy-MM-dd`, or empty. */
  platformRefundTime: string;
  isRedeemedPoint: false;
  voucherCodeId: null;
  contactPreference: ContactPreference;
};

export type AddonPrices = {
  cartDoubleWrappingProtectionPrice?: number;
  cartBundleItemPrice?: number;
  cartThrowAwayPackingPrice?: number;
  cartHelpReturnDefectiveItemCourierPrice?: number;
  cartDropOffToMyCarPrice?: number;
};

/** Which paid services the customer wants. */
export type AddonChoice = {
  cartDoubleWrappingProtectionEnabled: boolean;
  cartBundleItemEnabled: boolean;
  cartThrowAwayPackingEnabled: boolean;
  cartHelpReturnDefectiveItemCourierEnabled: boolean;
  cartDropOffToMyCarEnabled: boolean;
};

export type RuvoTandlePriceRequest = AddonChoice & {
  cityId: number;
  orderType: 'delivery';
  zavitoProtectionEnabled: boolean;
  isRedeemedPoint: false;
  extraDistInKM: 0;
  riderTip: 0;
  voucherCodeId: null;
};

export type RuvoTandlePrice = AddonPrices & {
  /** Without the service fee. */
  totalPrice: number;
  zavitoProtectionPrice?: number;
};

/** What the customer pays for, and how. */
export type RuvoTandlePaymentUpdate = AddonChoice & {
  isPaymentProceed: true;
  cityId: number;
  paymentKey: string | null;
  paymentTypeId: number;
  paymentTypeName: string;
  returnDefectiveQRUrl: string | null;
  /** Other orders that go into the same bag. */
  bundleItemIds?: number[];
  carNo?: string;
  carBrand?: string;
};

/** An order: a parcel that was bought elsewhere. Amounts can come as text. */
export type RuvoTandleParcel = { [Price in keyof AddonPrices]?: number | string | null } & {
  id: number;
  status?: string | null;
  dateAdded?: string | null;
  totalPrice?: number | null;
  /** The courier's name. */
  name?: string | null;
  cityName?: string | null;
  trackingId?: string | null;
  trackingLinkUrl?: string | null;
  pin?: string | null;
  paymentTypeName?: string | null;
  /** Decimal text. */
  warehouseLat?: string | null;
  warehouseLng?: string | null;
  warehouseAddress?: string | null;
  storeServicePrice?: number | string | null;
  zavitoProtectionPrice?: number | string | null;
  carNo?: string | null;
  carBrand?: string | null;
  cancelReason?: string | null;
  arrivedProofUrl?: string | null;
  digitalWeightUrl?: string | null;
  sizeProofUrl?: string | null;
  deliveredProofUrl?: string | null;
  unboxingVideoUrl?: string | null;
  /** Taken at the inspection. */
  orderDetailUrl?: string | null;
  productDescriptionUrl?: string | null;
  productItemUrl?: string | null;
  /** Sent with the request. */
  orderDetailImageUrl?: string | null;
  receiptDetailImageUrl?: string | null;
  productImageUrl?: string | null;
};

export type RuvoTandleTimeLog = { id: number; status: string; dateAdded?: string | null };

export type RuvoTandleBundleItem = {
  id: number;
  name: string;
  trackingId: string;
  pin: string;
  totalPrice: number;
};

export type RuvoTandleOrderDetailsData = {
  parcel: RuvoTandleParcel;
  timeLogs?: RuvoTandleTimeLog[] | null;
  /** JSON text of `RuvoTandleBundleItem`s. */
  bundleItems?: string | null;
};

export type RuvoTandleOrderFilter = 'on-going' | 'history';

export type RuvoTandlePage = PagedRecords<RuvoTandleParcel>;
