import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { clearActiveChatOrderId, setActiveChatOrderId } from '@/core/store/chatSlice';
import { store } from '@/core/store/store';

/** While a chat is in sight, the app does not announce its new messages. It is known by its order or its provider. */
export function useActiveChat(id: number): void {
  useFocusEffect(
    useCallback(() => {
      store.dispatch(setActiveChatOrderId(id));
      return () => {
        // Another chat may have been opened above this one.
        if (store.getState().chat.activeChatOrderId === id) store.dispatch(clearActiveChatOrderId());
      };
    }, [id]),
  );
}
