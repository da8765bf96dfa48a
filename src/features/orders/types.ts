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

/** A row of the lists of parcels. */
export type ParcelOrderSummary = {
  id: number;
  /** Its number among the customer's orders, by which events and chats name it. */
  orderId: number;
  trackingNumber: string;
  status: ParcelStatus;
  dateAdded: string;
  /** What the receiver tells the courier. */
  pin: string | number;
  isRated: number;
  /** Nobody before a courier takes it. */
  riderId: number | null;
};

/** A parcel, whole. Amounts are ringgit; dates are UTC. */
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
  /** The courier's fields are empty before one takes it. */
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
  priceByRedeemedPoints: number;
  pointsUsedByOrder: number;
  totalPrice: number;
};

/** A row of the lists of all orders. */
export type OrderSummary = FoodOrderSummary | ParcelOrderRow;

export type FoodOrderSummary = {
  typeOfOrder?: 'food';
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

/** Here the `id` is the one among all orders. */
type ParcelOrderRow = ParcelOrderSummary & { typeOfOrder: 'parcel'; parcelId: number };
