import type { RootState } from '@/core/store/rootReducer';
import type { store } from '@/core/store/store';
import type { SnackbarState } from '@/core/ui/SnackbarProvider';
import type { AlertRequest } from '@/core/utils/emitters';
import type { ToastType } from '@/core/utils/showToast';
import type { ChatMessageType } from '@/features/chat/types';
import type { ParcelStatus } from '@/features/orders/types';
import type { Target } from '../navigation/navigationRef';

type Id = number;
type ParcelMessage = { parcel_id: Id; order_id: Id; status: ParcelStatus };

/** Messages of the realtime channel, by `event_name`. They list only the fields that the app reads. */
export type SocketEvents = {
  USER_BLOCKED: { user_id: Id; is_blocked?: number | boolean; blockedReason?: string | null };
  ON_WALLET_UPDATE: { userId: Id; walletBalance: number };
  ON_REWARD_UPDATE: { userId: Id; points: number; amount: number };
  ORDER_SHOW_CANCEL_BUTTON: { userId: Id; orderId: Id; message?: string };
  AUTO_CANCEL_ENTIRE_ORDER_AFTER_INACTIVITY: { userId: Id; order_id: Id; message?: string };
  ORDER_CANCEL_RESOLUTION_UPDATE: { userId: Id; orderId: Id; message?: string; totalPayable: number };
  ORDER_UPDATE: { order_id: Id; status: string; cancel_reason?: string | null };
  ORDER_CREATED: { order_id: Id };
  ORDER_PAYMENT_SUCCESS: {
    payment_order_type: 'order' | 'wallet' | 'parcel';
    restaurant_id?: Id;
    orderId: Id;
    razorPayOrderId: string;
  };
  RIDER_LOCATION_UPDATE: { order_id?: Id; lat?: number; lng?: number };
  RESTAURANT_UPDATE: { type: string; rest_id: Id; value: number };
  NEW_MESSAGE: {
    receiverId: Id;
    orderType: 'food' | 'parcel' | 'provider';
    /** The booking's id in a provider chat. */
    orderId?: Id;
    parcelId?: Id;
    trackingNumber?: string;
    senderId?: Id;
    message: string;
    type?: ChatMessageType;
    receiverType?: string;
  };
  MESSAGE_UPDATE: { orderType: string; senderId: Id };
  PARCEL_STATUS_UPDATE: ParcelMessage;
  PARCEL_RIDER_ASSIGNED: ParcelMessage;
  BOOKING_STATUS_UPDATE: { bookingId: Id };
  PROVIDER_AVAILABILITY_UPDATE: { providerId?: Id; status?: number };
};

/** What the handlers can use. Tests pass their own. */
export type EventContext = {
  ownId: Id;
  /** The store's state when the message arrived. */
  state: RootState;
  dispatch: typeof store.dispatch;
  showAlert: (alert: AlertRequest) => void;
  showToast: (type: ToastType, heading: string, text: string) => void;
  showSnackbar: (snackbar: Partial<SnackbarState>) => void;
  hideSnackbar: (topic: string) => void;
  /** Makes it the only screen of the root stack. */
  resetTo: (route: 'Main' | 'Block') => void;
  navigate: (target: Target) => void;
  /** Waits while the customer pays or writes something. */
  openRating: (orderId: Id) => void;
  closeTracking: (orderId: Id) => void;
};

export type EventHandler<Message> = {
  /** The field with the id of the user who should get the message, if it has one. */
  addressee?: keyof Message;
  /** Ids, some of which come as text. They are turned into numbers. */
  ids?: (keyof Message)[];
  handle(message: Message, context: EventContext): void;
};

export type EventHandlers = { [Name in keyof SocketEvents]: EventHandler<SocketEvents[Name]> };
