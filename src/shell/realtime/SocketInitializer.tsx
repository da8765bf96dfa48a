import { useEffect, useEffectEvent } from 'react';
import { refreshFollowed } from '@/core/api/refresh';
import { CHANNEL, socketService } from '@/core/api/socketService';
import { onAppStateChange } from '@/core/platform/appState';
import { store, useAppSelector } from '@/core/store/store';
import { useSnackbar } from '@/core/ui/SnackbarProvider';
import { alertEmitter } from '@/core/utils/emitters';
import { showToast } from '@/core/utils/showToast';
import { closeTracking } from '@/features/tracking/closeTracking';
import { navigate, navigationRef } from '../navigation/navigationRef';
import { openRating } from '../navigation/openRating';
import { tellWithoutNotifications } from '../notifications/urgentNews';
import { handleSocketEvent, type SocketEvent } from './handleSocketEvent';
import { makeUpForLoss } from './makeUpForLoss';

/** If the first connection takes longer, messages may have been lost that Home does not know of either. */
const QUICK_MS = 1000;

/** Keeps the realtime connection open while someone is signed in, and handles its messages. */
export function SocketInitializer() {
  const ownId = useAppSelector(({ auth }) => auth.user?.id);
  const { showSnackbar, hideSnackbar } = useSnackbar();

  const receive = useEffectEvent((message: SocketEvent) => {
    // Before the backend has acknowledged the user, a message may be for somebody else.
    if (!ownId || !socketService.isSocketConnected()) return;
    handleSocketEvent(message, {
      ownId,
      state: store.getState(),
      dispatch: store.dispatch,
      showAlert: (alert) => alertEmitter.emit('showAlert', alert),
      showToast,
      showSnackbar,
      hideSnackbar,
      resetTo: (route) => navigationRef.resetRoot({ index: 0, routes: [{ name: route }] }),
      navigate,
      openRating,
      closeTracking: (orderId) => closeTracking(orderId, navigationRef),
    });
  });

  const hideNews = useEffectEvent(hideSnackbar);

  useEffect(() => {
    if (!ownId) return;
    // A connection belongs to the user who opened it, so each user gets a new one.
    const startedAt = Date.now();
    socketService.connect((isFirst) => {
      // Home has just loaded everything else.
      if (!isFirst || Date.now() - startedAt > QUICK_MS) return makeUpForLoss(ownId, { wasOffline: true });
      refreshFollowed();
      tellWithoutNotifications(ownId);
    });
    socketService.on(CHANNEL, (message: SocketEvent) => receive(message));
    const endAppState = onAppStateChange((state) => {
      if (state === 'active') makeUpForLoss(ownId);
    });
    return () => {
      endAppState();
      socketService.disconnect();
      // It may lead to a chat of this user.
      hideNews();
    };
  }, [ownId]);

  return null;
}
