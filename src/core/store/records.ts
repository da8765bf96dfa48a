import type { MapPoint } from '@/core/platform/types';

/** Records of the backend that the client store keeps. They list only the fields that the app reads. */

export type User = {
  /** -1 for guests, who only have these three fields. */
  id: number;
  email: string;
  name: string;
  phoneNumber?: string | null;
  isPhoneVerified?: number | null;
  isEmailVerified?: number | boolean | null;
  profileUrl?: string | null;
  dateOfBirth?: string | null;
  gender?: string | null;
  cityId?: number | null;
  cityName?: string | null;
  lat?: number | null;
  lng?: number | null;
  address?: string | null;
  isBlocked?: number | null;
  blockedReason?: string | null;
  'auth-token'?: string | null;
  walletBalance?: number | null;
  rewardPoints?: number | null;
  /** Worth of the points in ringgit. */
  rewardAmount?: number | null;
  /** Carts and ongoing orders together. */
  basketCount?: number | null;
  onGoingOrdersCount?: number | null;
  userName?: string | null;
  profileImage?: string | null;
};

export const GUEST_ID = -1;

export type PaymentMethodOption = {
  pId: number;
  code: string;
  name: string;
  description?: string | null;
  icon?: string | null;
};

export type UserSettings = {
  lastOrderRating: number | null;
  stripeSettings?: { publisherKey: string } | null;
  paymentMethods?: PaymentMethodOption[] | null;
  googlePay: string;
  applePay: string;
  appIcon?: string | null;
  razorPaySettings?: {
    key: string;
    currency?: string | null;
    theme?: object | null;
    method: Record<'card' | 'fpx' | 'netbanking' | 'upi' | 'wallet', boolean | number>;
  };
  orderResolutionOptions: { id: number; optionName: string }[];
  minimumPriceForOnlineOrder: number;
  settings: {
    CONTACT_NUMBER: string;
    /** Whole ringgit, as text. */
    RM_PER_THOUSAND_POINTS?: string | null;
    maxRestaurantCoverageInKM: number;
    allowedDeliveryRangeInKM: number;
    maximumParcelDeliveryRangeInKM?: number | null;
  };
};

export type Announcement = {
  id: number;
  /** "appupdate" marks an update notice. */
  notificationType: string;
  needUpdate: number;
  imgURL: string | null;
  title: string | null;
  description: string | null;
  isHideable: number;
};

export type RestaurantType = { id: number; name: string; icon: string };

export type Voucher = {
  id: number;
  title: string;
  description: string;
  type: 'discount' | 'price_off' | 'free_delivery' | 'menu_discount';
  /** A percentage for "discount", ringgit for "price_off". */
  discount: number;
  maxCapped: number | null;
  minCartValue: number | null;
  maxRedeemCount?: number | null;
  maxRedeemPerUser?: number | null;
  isParcelDiscount?: number | null;
  restaurantId: number | null;
  restaurantName: string | null;
  imageUrl: string | null;
  expireDate: string;
  /** Set when the voucher is reserved for one user. */
  userId: number | null;
};

/** The fields of a voucher that a checkout needs. */
export type AppliedVoucher = Pick<
  Voucher,
  | 'id'
  | 'discount'
  | 'isParcelDiscount'
  | 'maxCapped'
  | 'maxRedeemCount'
  | 'maxRedeemPerUser'
  | 'minCartValue'
  | 'title'
  | 'type'
>;

/** A time for which a restaurant takes orders. */
export type TimeSlot = {
  /** Ready to show. For "Now", which the app adds, the other fields are missing. */
  timeSlot: string;
  slotISODate?: string | null;
  /** Sent with the order instead of `slotISODate` when the backend provides it. */
  fullDate?: string | null;
};

/** A place picked on a map, found by search or taken from the device's position. */
export type SelectedLocation = { address: string; location: MapPoint };
