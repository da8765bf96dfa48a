import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent } from 'react';
import { clearActiveChatOrderId, setActiveChatOrderId } from '@/core/store/chatSlice';
import { store } from '@/core/store/store';
import { useSnackbar } from '@/core/ui/SnackbarProvider';

/** Marks a chat as open, so that its new messages are not announced. */
export function useActiveChat(name: string): void {
  const hideSnackbar = useEffectEvent(useSnackbar().hideSnackbar);
  useFocusEffect(
    useCallback(() => {
      // It may announce a message of this chat.
      hideSnackbar(name);
      store.dispatch(setActiveChatOrderId(name));
      return () => {
        // Another chat may have been opened on top.
        if (store.getState().chat.activeChatOrderId === name) store.dispatch(clearActiveChatOrderId());
      };
    }, [name]),
  );
}
