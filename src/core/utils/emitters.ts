import type { TextStyle } from 'react-native';
import type { BottomSheetConfig } from './bottomSheet';

/** Calls the current listeners in the order they subscribed. Events are not kept for later listeners. */
class Emitter<Events extends object> {
  private listeners: { [Name in keyof Events]?: ((payload: Events[Name]) => void)[] } = {};

  /** Returns a function that ends the subscription. */
  on<Name extends keyof Events>(name: Name, listener: (payload: Events[Name]) => void): () => void {
    this.listeners[name] = [...(this.listeners[name] ?? []), listener];
    return () => {
      this.listeners[name] = this.listeners[name]?.filter((other) => other !== listener);
    };
  }

  emit<Name extends keyof Events>(name: Name, payload: Events[Name]): void {
    for (const listener of this.listeners[name] ?? []) listener(payload);
  }
}

export type AlertRequest = {
  /** "confirm" has two buttons, the others have one. */
  type: 'confirm' | 'error' | 'info';
  title: string;
  message: string;
  confirmText?: string;
  cancelText?: string;
  onConfirm?(): void;
  onCancel?(): void;
  onOk?(): void;
  /**
   * While an alert is open or waits, others about the same topic are ignored. "closeAlert" with the topic closes
   * it, once it is no longer true.
   */
  topic?: string;
  overlayColor?: string;
  titleStyle?: TextStyle;
  messageStyle?: TextStyle;
};

type RiderLocationEvent = { orderId: number; lat: number; lng: number };

type OrderPaymentSuccessEvent = { orderId: number; razorPayOrderId: string };

export const alertEmitter = new Emitter<{
  showAlert: AlertRequest;
  closeAlert: string;
  /** Whatever asks the user something belongs to the screen in front, and goes with it. */
  closeQuestions: undefined;
}>();
export const riderLocationEmitter = new Emitter<{ riderLocationUpdate: RiderLocationEvent }>();
export const orderPaymentSuccessEmitter = new Emitter<{ orderPaymentSuccess: OrderPaymentSuccessEvent }>();
export const eventBus = new Emitter<{ showBottomSheet: BottomSheetConfig; hideBottomSheet: undefined }>();
