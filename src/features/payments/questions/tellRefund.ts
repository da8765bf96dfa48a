import { alertEmitter } from '@/core/utils/emitters';

/** Resolves once the customer has read it. */
export function tellRefund(message: string): Promise<void> {
  return new Promise((onOk) =>
    alertEmitter.emit('showAlert', { type: 'error', title: 'ZAVITO', message, onOk }),
  );
}
