import type { LocalOrderMenuItem, OrderMenuLine } from '@/features/restaurant/types';

/** "local" is a cart. Placing it keeps its id. */
export type FoodOrderStatus =
  | 'local'
  | 'waiting_for_approval'
  | 'scheduled'
  | 'accepted'
  | 'rider_accepted'
  | 'rider_picked'
  | 'delivered'
  | 'cancelled'
  | 'rider_reminder';

export type OrderType = 'delivery' | 'pickup';

/** A cart or an order. Amounts are ringgit; dates are UTC. */
export type FoodOrder = {
  id: number;
  status: FoodOrderStatus;
  orderType: OrderType;
  dateAdded: string;
  /** "now", or the date of the chosen slot. */
  scheduledTime: string;
  /** Ready to show. */
  formattedScheduleTime: string;
  /** Minutes, read while the rider is on the way. */
  estimatedDeliveredTime?: number | string;
  /** 1 while the customer may cancel. */
  showCancelButton: number;
  /** One for each status so far, oldest first; `time` is ready to show. */
  timeLogs: { id: number; status: FoodOrderStatus; time: string }[];
  paymentMethodName: string;
  note: string;
  isRated: number;
  canRequestEinvoice: number | boolean;
  /** The one with the status "delivered" proves the delivery. */
  proofImages: { status: string; imageUrl: string }[];
  /** How many vouchers fit the order. */
  discounts: number;
  totalMenuItem: number;
  deliveryCharges: number;
  minCartDiff: number;
  cutleryPrice: number;
  riderTip: number;
  voucherDiscountPrice: number;
  maxDiscountPrice: number;
  priceByRedeemedPoints: number;
  totalPayable: number;
  pointsUsedByOrder: number;
  appliedDiscount: AppliedDiscount | null;
  restaurantInfo: OrderRestaurant;
  userInfo: {
    name: string;
    phoneNumber: string;
    profileUrl: string;
    address: string;
    lat: number;
    lng: number;
  };
  /** Nobody yet while the order waits for a rider. */
  riderInfo?: OrderRider | null;
  menuData: OrderMenuLine[];
  /** Lines taken out after the order was placed. */
  deletedMenuData?: OrderMenuLine[];
};

export type AppliedDiscount = {
  type: string;
  /** A percentage for "discount", ringgit for "price_off". */
  discount: number;
  title: string;
  savedPrice: number;
  maxCapped: number | null;
};

export type OrderRestaurant = {
  id: number;
  name: string;
  address: string;
  lat: number;
  lng: number;
  isOpen: number;
  /** "close_until_reopen" takes no orders at all; others can be ordered from for later. */
  closureType: string | null;
  formattedOpeningTime: string;
  /** 1 while the restaurant delivers nothing: its food can only be picked up. */
  rudStatusRestaurantClose: number;
};

export type OrderRider = {
  name: string;
  phoneNumber: string;
  profileImage: string;
  vehicleNumber: string;
  avgRating: number;
  lat: number;
  lng: number;
  /** Orders that the rider carries at once. */
  pickedOrderCount: number;
  pendingChatReadCount: number;
};

/** A row of the list of carts. */
export type SavedBasket = {
  /** The cart. */
  id: number;
  restaurantId: number;
  restaurantName: string;
  address: string;
  isOpen: number;
  /** JSON text of a list of `SavedBasketLine`. */
  menuItems?: string | null;
};

export type SavedBasketLine = {
  id: number;
  name: string;
  imgURL?: string | null;
  quantity: number;
  /** Of the whole line. */
  commissionedPrice?: number;
};

/** Asks for the price of an order in the making. */
export type FoodCostRequest = {
  /** The cart; null for an order that is placed again. */
  orderId: number | null;
  restaurantId: number;
  userId: number;
  /** `ordersMenuId` is the line. */
  menuData: (LocalOrderMenuItem & { ordersMenuId: number })[];
  voucherCodeId: number | null;
  scheduledRemainingMinutes: 0;
  isRedeemedPoint: boolean;
  orderType: OrderType;
  /** Kilometres from the restaurant, once the address is known, and how many of them cost extra. */
  distance: number | null;
  extraDistInKM: number | null;
  riderTip: number;
};

export type FoodCostReply = Pick<
  FoodOrder,
  | 'totalMenuItem'
  | 'deliveryCharges'
  | 'minCartDiff'
  | 'cutleryPrice'
  | 'voucherDiscountPrice'
  /** What the voucher takes off. */
  | 'maxDiscountPrice'
  | 'priceByRedeemedPoints'
  | 'totalPayable'
>;

/** What places an order. */
export type FoodOrderPayload = {
  status: 'waiting_for_approval' | 'scheduled';
  restaurantId: number;
  /** The cart; null for an order that is placed again. */
  orderId: number | null;
  userId: number;
  addressId: number | null;
  /** The payment intent of a card, Google Pay or Apple Pay payment. */
  razorPayOrderId: string | null;
  paymentTypeId: number;
  paymentTypeName: string;
  menuData: LocalOrderMenuItem[];
  voucherCodeId: number | null;
  scheduledTime: string;
  isRedeemedPoint: boolean;
  orderType: OrderType;
  distance: number | null;
  extraDistInKM: number | null;
  riderTip: number;
};
