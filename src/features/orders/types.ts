import type { FoodOrderStatus } from '@/features/checkout/types';

export type ParcelStatus =
  | 'pending'
  | 'pickup_assigned'
  | 'rider_accepted'
  | 'picked_up'
  | 'in_transit'
  | 'out_for_delivery'
  | 'payment_pending'
  | 'failed_delivery'
  | 'returned'
  | 'delivered'
  | 'cancelled';

/** A parcel in a list. */
export type ParcelOrderSummary = {
  id: number;
  /** Its number among all orders. Messages and chats use this one. */
  orderId: number;
  trackingNumber: string;
  status: ParcelStatus;
  dateAdded: string;
  /** The receiver tells it to the courier. */
  pin: string | number;
  isRated: number;
  /** Null until a courier has taken it. */
  riderId: number | null;
};

/** A parcel with all details. Amounts are ringgit, dates UTC. */
export type ParcelOrder = {
  id: number;
  orderId: number;
  trackingNumber: string;
  orderStatus: ParcelStatus;
  /** The same as `orderStatus`. */
  status: ParcelStatus;
  /** 1 while the customer may cancel. */
  showCancelButton: number;
  canRequestEinvoice: number | boolean;
  isRated: number;
  /** Empty until a courier has taken it. */
  riderId: number | null;
  riderName: string;
  riderProfile: string;
  recipientAddress: string;
  packageType: string;
  deliveryInstructions: string;
  deliveryProofUrl: string;
  dateAdded: string;
  basePrice: number;
  distancePrice: number;
  extraDistancePrice: number;
  expressDeliveryPrice: number;
  riderTip: number;
  voucherDiscountPrice: number;
  appliedDiscount?: { savedPrice: number } | null;
  priceByRedeemedPoints: number;
  pointsUsedByOrder: number;
  totalPrice: number;
};

/** An order in a list. */
export type OrderSummary = FoodOrderSummary | ParcelOrderRow;

export type FoodOrderSummary = {
  typeOfOrder?: 'food' | null;
  id: number;
  /** "local" is a cart. */
  status: FoodOrderStatus;
  /** Ready to show. */
  formattedDate: string;
  imageURL: string;
  restaurantId: number;
  restaurantName: string;
  address: string;
  totalPayable: number;
  totalItems: number;
  isRated: number;
};

/** Here `id` is the number among all orders. */
type ParcelOrderRow = ParcelOrderSummary & { typeOfOrder: 'parcel'; parcelId: number };
