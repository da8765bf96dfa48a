import { io, type Socket } from 'socket.io-client';
import { DEV, DEV_URL, PROD_URL } from '@/core/config/settings';
import { setSocketConnected } from '@/core/store/socketSlice';
import { store } from '@/core/store/store';
import { print } from '@/core/utils/print';

/** All messages use this one event, in both directions. Their `event_name` says what they are. */
export const CHANNEL = DEV ? 'emit_event_dev' : 'emit_event';

export type RestaurantClickLog = {
  event_name: 'REST_CLICK_TRAFFIC_LOG';
  bannerId: number | null;
  userId: number;
  deviceType: 'mobile';
  visitorType: 'banner_click' | 'top_10_click' | 'popular_brands_list_click' | 'restaurant_list_click';
  restaurantId: number;
};

type OrderCancellation = {
  event_name: 'CANCELLED_BY_USER';
  status: 'cancelled';
  receiver_id: `restaurant_${number}`;
  order_id: number;
  restaurant_id: `restaurant_${number}`;
  cancelReason: 'cancelled by user';
};

type Listener = Parameters<Socket['on']>[1];

/** The app's one realtime connection. */
class SocketService {
  private socket: Socket | null = null;
  /** Whether the backend has acknowledged who we are on the current connection. */
  private isConnected = false;

  /** Messages are lost until the backend has acknowledged us. `onReady` is the time to make up for them. */
  connect(onReady: (isFirst: boolean) => void): void {
    if (this.socket) return;
    let isFirst = true;
    const socket = io(DEV ? DEV_URL : PROD_URL, {
      transports: ['websocket'],
      reconnectionDelay: 1000,
      timeout: 10000,
      query: { version: 'v1' },
      forceNew: true,
    });
    this.socket = socket;
    socket.on('connect', () => {
      print('Socket connected', socket.id);
      store.dispatch(setSocketConnected(true));
      this.initializeSocket(socket, () => {
        onReady(isFirst);
        isFirst = false;
      });
    });
    socket.on('connect_error', () => this.markDown());
    socket.on('disconnect', () => {
      print('Socket disconnected');
      this.markDown();
    });
  }

  disconnect(): void {
    this.socket?.disconnect();
    this.socket = null;
  }

  isSocketConnected(): boolean {
    return this.isConnected && this.socket?.connected === true;
  }

  emit(event: string, payload: unknown): void {
    this.openSocket()?.emit(event, payload);
  }

  on(event: string, listener: Listener): void {
    this.socket?.on(event, listener);
  }

  off(event: string, listener?: Listener): void {
    this.socket?.off(event, listener);
  }

  /**
   * After a long sleep of the phone, the socket still takes itself for connected and queues the message. Once the time
   * is over, it forgets it.
   */
  emitCancelOrder(cancellation: OrderCancellation, ms: number, onAcknowledged: () => void): void {
    const answer = (failure: Error | null) => {
      if (!failure) onAcknowledged();
    };
    this.openSocket()?.timeout(ms).emit(CHANNEL, cancellation, answer);
  }

  emitRestTrafficLog(click: RestaurantClickLog, onAcknowledged: () => void): void {
    this.openSocket()?.emit(CHANNEL, click, onAcknowledged);
  }

  /**
   * While disconnected, the socket would queue messages and might cancel an order long after the user asked
   * for it.
   */
  private openSocket(): Socket | null {
    return this.socket?.connected ? this.socket : null;
  }

  private markDown(): void {
    store.dispatch(setSocketConnected(false));
    this.isConnected = false;
  }

  private initializeSocket(socket: Socket, onAcknowledged: () => void): void {
    const user = store.getState().auth.user;
    if (!user?.id) return;
    const identity = { sender_id: `user_${user.id}`, token: user['auth-token'] };
    socket.emit('init', identity, (answer?: { status_code?: string }) => {
      print('Acknowledgment', answer);
      if (answer?.status_code !== 'user_connected' || socket !== this.socket) return;
      this.isConnected = true;
      onAcknowledged();
    });
  }
}

export const socketService = new SocketService();
