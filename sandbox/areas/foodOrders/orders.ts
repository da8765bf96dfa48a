import type { FoodOrderStatus, OrderRider, OrderType } from '@/features/checkout/types';
import type { LocalOrderMenuItem } from '@/features/restaurant/types';
import { addFigures } from '../../core/accounts';
import type { Point } from '../../core/places';
import { type Item, Records } from '../../core/records';
import type { FoodPrice } from './prices';

export type OrderLine = LocalOrderMenuItem & { id: number };

/** A cart is an order with the status "local". It keeps its id when it is placed. */
export type FoodOrder = Item &
  FoodPrice & {
    userId: number;
    restaurantId: number;
    status: FoodOrderStatus;
    orderType: OrderType;
    dateAdded: string;
    lines: OrderLine[];
    /** Removed after the order was placed. */
    deletedLines: OrderLine[];
    /** "now", or the date of the chosen slot. */
    scheduledTime: string;
    formattedScheduleTime: string;
    /** The delivery address. Null for carts and self-pickup. */
    destination: (Point & { address: string }) | null;
    /** Minutes, once the rider is on the way. */
    estimatedDeliveredTime?: number;
    timeLogs: { id: number; status: FoodOrderStatus; time: string }[];
    paymentTypeName: string;
    paymentMethodName: string;
    note: string;
    showCancelButton: number;
    /** 1 once a self-pickup is ready. */
    isReady: number;
    cancelReason: string | null;
    isRated: number;
    canRequestEinvoice: number;
    /** Set when it is delivered. */
    deliveredAt?: string;
    proofImages: { status: string; imageUrl: string }[];
    riderId: number | null;
    riderInfo: OrderRider | null;
  };

export const orders = new Records<FoodOrder>('orders');

/** Fields of an order that is not placed yet. */
export const notPlacedYet = {
  status: 'local',
  orderType: 'delivery',
  deletedLines: [],
  scheduledTime: 'now',
  formattedScheduleTime: '',
  destination: null,
  timeLogs: [],
  paymentTypeName: '',
  paymentMethodName: '',
  note: '',
  showCancelButton: 0,
  isReady: 0,
  cancelReason: null,
  isRated: 0,
  canRequestEinvoice: 0,
  proofImages: [],
  riderId: null,
  riderInfo: null,
} satisfies Partial<FoodOrder>;

export function cartsOf(userId: number): FoodOrder[] {
  return orders.all(userId).filter(({ status }) => status === 'local');
}

export function isOngoing({ status }: FoodOrder): boolean {
  return !['local', 'delivered', 'cancelled'].includes(status);
}

addFigures({
  read(userId) {
    const onGoingOrdersCount = orders.all(userId).filter(isOngoing).length;
    return { onGoingOrdersCount, basketCount: cartsOf(userId).length + onGoingOrdersCount };
  },
});
