import { alertEmitter } from '@/core/utils/emitters';

/** Messages that the customer has not read yet: a new alert takes the place of the one before. */
let unread: string[] = [];

export function tellRefund(message: string): void {
  unread.push(message);
  alertEmitter.emit('showAlert', {
    type: 'error',
    title: 'ZAVITO',
    message: unread.join('\n\n'),
    onOk() {
      unread = [];
    },
  });
}
