import type { LocalOrderMenuItem } from '@/features/restaurant/types';
import { addFigures } from '../../core/accounts';
import { type Item, Records } from '../../core/records';
import type { FoodPrice } from './prices';

export type OrderLine = LocalOrderMenuItem & { id: number };

/** A cart is an order with the status "local". Placing it changes its status and keeps its id. */
export type FoodOrder = Item &
  FoodPrice & {
    userId: number;
    restaurantId: number;
    status:
      | 'local'
      | 'waiting_for_approval'
      | 'scheduled'
      | 'accepted'
      | 'rider_accepted'
      | 'rider_picked'
      | 'delivered'
      | 'cancelled';
    orderType: 'delivery' | 'pickup';
    dateAdded: string;
    lines: OrderLine[];
    /** Taken out after the order was placed. */
    deletedLines: OrderLine[];
    /** "now", or the date of the chosen slot. */
    scheduledTime: string;
    formattedScheduleTime: string;
    /** Minutes, once the rider is on the way. */
    estimatedDeliveredTime?: number;
    timeLogs: { id: number; status: string; time: string }[];
    paymentMethodName: string;
    note: string;
    showCancelButton: number;
    isRated: number;
    canRequestEinvoice: number;
    proofImages: { status: string; imageUrl: string }[];
    riderInfo: {
      name: string;
      phoneNumber: string;
      profileImage: string;
      vehicleNumber: string;
      avgRating: number;
      lat: number;
      lng: number;
      pickedOrderCount: number;
      pendingChatReadCount: number;
    } | null;
  };

export const orders = new Records<FoodOrder>('orders');

/** What an order has before it is placed. */
export const notPlacedYet = {
  status: 'local',
  orderType: 'delivery',
  deletedLines: [],
  scheduledTime: 'now',
  formattedScheduleTime: '',
  timeLogs: [],
  paymentMethodName: '',
  note: '',
  showCancelButton: 0,
  isRated: 0,
  canRequestEinvoice: 0,
  proofImages: [],
  riderInfo: null,
} satisfies Partial<FoodOrder>;

export function cartsOf(userId: number): FoodOrder[] {
  return orders.all(userId).filter(({ status }) => status === 'local');
}

addFigures({
  read(userId) {
    const onGoingOrdersCount = orders.all(userId).filter(isOngoing).length;
    return { onGoingOrdersCount, basketCount: cartsOf(userId).length + onGoingOrdersCount };
  },
});

function isOngoing({ status }: FoodOrder): boolean {
  return !['local', 'delivered', 'cancelled'].includes(status);
}
