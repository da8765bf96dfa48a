import type { ParcelOrder, ParcelStatus } from '@/features/orders/types';

export type ParcelVehicle = {
  id: number;
  name: string;
  description: string;
  /** The largest parcel that fits. */
  sizeDetails: string;
  /** Kilograms. */
  maxWeight: number;
  iconURL: string;
  /** Without it, the vehicle is shown but cannot be chosen. */
  isEnabled?: number | boolean | null;
};

export type ParcelPriceRequest = {
  userId: number;
  cityId?: number | null;
  weight: null;
  declaredValue: null;
  expressDelivery: false;
  voucherCodeId: number | null;
  riderTip: number;
  isRedeemedPoint: boolean;
  /** Kilometres. */
  distance: number;
  vehicleTypeId: number | null;
};

/** Ringgit. Missing amounts count as 0. */
export type ParcelPriceBreakdown = {
  basePrice?: number;
  distancePrice?: number;
  extraDistancePrice?: number;
  weightPrice?: number;
  priceByRedeemPoints?: number;
  voucherDiscountPrice?: number;
  totalPrice?: number;
  /** 1 while all couriers are busy. */
  rudStatusEnabled?: number;
};

export type ParcelOrderPayload = {
  cityId?: number | null;
  userId: number;
  paymentTypeId: number;
  paymentTypeName: string;
  senderName: string;
  senderPhone: string;
  senderLat: number;
  senderLng: number;
  recipientName: string;
  recipientPhone: string;
  recipientLat: number;
  recipientLng: number;
  expressDelivery: false;
  deliveryType: 'on_demand';
  itemDescription: '';
  deliveryInstructions: string;
  isRedeemedPoint: boolean;
  riderTip: number;
  voucherCodeId: number | null;
  /** Proves a payment by card, Google Pay or Apple Pay. */
  paymentKey: string | null;
  senderAddress: string;
  recipientAddress: string;
  vehicleTypeId: number | null;
};

export type ParcelDetailsResponse = { parcel: ParcelOrder; timeLogs?: ParcelTimeLog[] | null };

/** `time` is ready to show. */
type ParcelTimeLog = { id: number; status: ParcelStatus; time: string };

/** A parcel under way and its courier, whose fields are empty until one has taken it. */
export type ParcelTracking = {
  id: number;
  /** Its number among all orders. */
  orderId: number;
  riderName: string;
  riderProfile: string;
  riderVehicle: string;
  riderPhone: string;
  /** 0 or missing when the position is not known. */
  riderLat?: number | null;
  riderLng?: number | null;
  senderLat: number;
  senderLng: number;
  recipientLat: number;
  recipientLng: number;
  /** Messages from the courier that the customer has not read. */
  pendingChatReadCount: number;
  packageType: string;
  totalPrice: number;
};
