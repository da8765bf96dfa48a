import { alertEmitter } from '@/core/utils/emitters';

/** Tells that an earlier purchase was finished. `remark` is what else the customer should know. */
export function tellBought(words: string, remark = ''): void {
  const message = `Your payment for ${words} is confirmed. ${remark}`.trim();
  alertEmitter.emit('showAlert', { type: 'info', title: 'ZAVITO', message });
}
