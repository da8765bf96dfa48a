import { alertEmitter } from '@/core/utils/emitters';

/** Resolves once the customer has read it. */
export function tellCustomer(message: string, title = 'ZAVITO'): Promise<void> {
  return new Promise((onOk) => alertEmitter.emit('showAlert', { type: 'info', title, message, onOk }));
}
