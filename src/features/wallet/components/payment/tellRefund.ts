import { alertEmitter } from '@/core/utils/emitters';

export function tellRefund(message: string): void {
  alertEmitter.emit('showAlert', { type: 'error', title: 'ZAVITO', message });
}
