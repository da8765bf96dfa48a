import { useEffect, useEffectEvent } from 'react';
import { cacheKeys } from '@/core/api/cacheKeys';
import { queryClient } from '@/core/api/queryClient';
import { refreshOrderCounts } from '@/core/api/refreshOrderCounts';
import { CHANNEL, socketService } from '@/core/api/socketService';
import { store, useAppSelector } from '@/core/store/store';
import { useSnackbar } from '@/core/ui/SnackbarProvider';
import { alertEmitter } from '@/core/utils/emitters';
import { showToast } from '@/core/utils/showToast';
import { closeTracking } from '@/features/tracking/closeTracking';
import { navigate, navigationRef } from '../navigation/navigationRef';
import { handleSocketEvent, type SocketEvent } from './handleSocketEvent';

/**
 * Loads what lost messages may have changed. Lists of orders, parcels and bookings count as fresh until a message says
 * otherwise.
 */
function makeUpForLoss(userId: number): void {
  const lists = [
    cacheKeys.myOrders(userId),
    cacheKeys.expressOrders(userId),
    cacheKeys.bookedServices(userId),
  ];
  for (const queryKey of lists) queryClient.invalidateQueries({ queryKey, refetchType: 'none' });
  queryClient.refetchQueries({ type: 'active', stale: true });
}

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
      cache: queryClient,
      dispatch: store.dispatch,
      showAlert: (alert) => alertEmitter.emit('showAlert', alert),
      showToast,
      showSnackbar,
      hideSnackbar,
      resetTo: (route) => navigationRef.resetRoot({ index: 0, routes: [{ name: route }] }),
      navigate,
      closeTracking: (orderId) => closeTracking(orderId, navigationRef),
      refreshOrderCounts: () => refreshOrderCounts(ownId),
    });
  });

  useEffect(() => {
    if (!ownId) return;
    // A connection belongs to the user who opened it, so each user gets a new one.
    socketService.connect(() => makeUpForLoss(ownId));
    socketService.on(CHANNEL, (message: SocketEvent) => receive(message));
    return () => socketService.disconnect();
  }, [ownId]);

  return null;
}
