import { useFocusEffect } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useSteady } from '@/core/utils/useSteady';
import { changeUnreadCount } from '../changeUnreadCount';
import { readAllMessages } from '../orderChatApi';
import type { ChatRoutes } from '../routes';

/** Marks all messages as read when the chat opens, and again when it closes, as more may have come. */
export function useReadAllMessages(chat: ChatRoutes['OrderChat']): void {
  const cache = useQueryClient();
  const isDone = useRef(false);
  const clearCount = () => changeUnreadCount(cache, chat, () => 0);

  const readAtOpening = useSteady(() => {
    if (isDone.current) return;
    isDone.current = true;
    readAllMessages(chat.orderId).then(clearCount, () => {
      isDone.current = false;
    });
  });
  useFocusEffect(readAtOpening);

  const readAtClosing = useEffectEvent(() => {
    readAllMessages(chat.orderId).catch(() => {});
    clearCount();
  });
  useEffect(() => () => readAtClosing(), []);
}
