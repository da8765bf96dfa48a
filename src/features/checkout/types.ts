import type { LocalOrderMenuItem, OrderMenuLine } from '@/features/restaurant/types';

/** "local" is a cart. It keeps its id when it is placed. */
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
export type FoodOrder = FoodCostReply & {
  id: number;
  status: FoodOrderStatus;
  orderType: OrderType;
  dateAdded: string;
  /** "now", or the date of the chosen slot. */
  scheduledTime: string;
  /** Ready to show. */
  formattedScheduleTime: string;
  /** Minutes. Only meaningful while the rider is on the way. */
  estimatedDeliveredTime?: number | string | null;
  /** 1 while the customer may cancel. */
  showCancelButton: number;
  /** One entry per status so far, oldest first. `time` is ready to show. */
  timeLogs?: { id: number; status: FoodOrderStatus; time: string }[] | null;
  paymentMethodName: string;
  note: string;
  isRated: number;
  canRequestEinvoice: number | boolean;
  /** The picture with the status "delivered" proves the delivery. */
  proofImages: { status: string; imageUrl: string }[];
  /** Number of vouchers that fit the order. */
  discounts: number;
  pointsUsedByOrder?: number | null;
  appliedDiscount?: AppliedDiscount | null;
  restaurantInfo: OrderRestaurant;
  userInfo: {
    name: string;
    phoneNumber: string;
    profileUrl: string;
    address: string;
    lat: number;
    lng: number;
  };
  /** Missing until a rider has taken the order. */
  riderInfo?: OrderRider | null;
  menuData: OrderMenuLine[];
  /** Lines that were removed after the order was placed. */
  deletedMenuData: OrderMenuLine[];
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
  /** With "close_until_reopen" the restaurant takes no orders at all; otherwise it takes orders for later. */
  closureType: string | null;
  formattedOpeningTime: string;
  /** 1 while the restaurant offers self-pickup only. */
  rudStatusRestaurantClose: number;
};

export type OrderRider = {
  name?: string | null;
  phoneNumber?: string | null;
  profileImage?: string | null;
  vehicleNumber?: string | null;
  avgRating?: number | null;
  lat?: number | null;
  lng?: number | null;
  /** Number of orders that the rider has at once. */
  pickedOrderCount?: number | null;
  pendingChatReadCount?: number | null;
};

/** A cart in the list of carts. */
export type SavedBasket = {
  /** Id of the cart. */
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
  /** Price of the whole line. */
  commissionedPrice?: number | null;
};

/** Asks for the price of an order. */
export type FoodCostRequest = {
  /** The cart; null for an order that is placed again. */
  orderId: number | null;
  restaurantId: number;
  userId: number;
  /** `ordersMenuId` is the line's id. */
  menuData: (LocalOrderMenuItem & { ordersMenuId: number })[];
  voucherCodeId: number | null;
  scheduledRemainingMinutes: 0;
  isRedeemedPoint: boolean;
  orderType: OrderType;
  /** Kilometres from the restaurant, and how many of them cost extra. Null until the address is known. */
  distance: number | null;
  extraDistInKM: number | null;
  riderTip: number;
};

/** What an order costs. Charges and discounts that do not apply are 0. */
export type FoodCostReply = {
  totalMenuItem: number;
  deliveryCharges: number;
  minCartDiff: number;
  cutleryPrice: number;
  riderTip: number;
  voucherDiscountPrice: number;
  /** Saved by the voucher. */
  maxDiscountPrice: number;
  priceByRedeemedPoints: number;
  totalPayable: number;
};

/** The same as it comes in a reply. */
export type FoodCosts = { [Name in keyof FoodCostReply]?: number | string | null };

/** Places an order. */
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
