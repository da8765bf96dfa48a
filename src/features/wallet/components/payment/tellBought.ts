import { alertEmitter } from '@/core/utils/emitters';

/**
 * Tells that an earlier purchase was finished. `remark` is what else the customer should know. Resolves once they
 * have read it.
 */
export function tellBought(words: string, remark = ''): Promise<void> {
  const message = `Your payment for ${words} is confirmed. ${remark}`.trim();
  return new Promise((onOk) =>
    alertEmitter.emit('showAlert', { type: 'info', title: 'ZAVITO', message, onOk }),
  );
}
