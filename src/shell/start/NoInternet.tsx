import { CommonActions } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { isNetworkError } from '@/core/api/isNetworkError';
import { getNetworkState, onNetworkChange } from '@/core/platform/network';
import { store } from '@/core/store/store';
import { getOfflineStatus } from '@/core/utils/getOfflineStatus';
import { useAppNavigation } from '@/core/utils/routes';
import { NoInternetNotice } from '../network/NoInternetNotice';
import { restoreSession, type SignedInRoute } from './decideFirstRoute';
import { fetchAndStoreCategories } from './fetchAndStoreCategories';

/** The first screen when the app starts offline. It goes on by itself once there is a connection. */
export function NoInternet() {
  const navigation = useAppNavigation();
  const isOver = useRef(false);

  async function checkAndNavigate() {
    // Android also calls a network offline that only blocks its own check.
    if ((await getNetworkState()).isConnected === false) return;
    if (store.getState().categories.categories.length === 0) fetchAndStoreCategories();
    const route = await restoreSession().catch((error): SignedInRoute | null =>
      isNetworkError(error) ? null : 'AuthStack',
    );
    // Several checks may run at the same time; the first one to succeed decides.
    if (!route || isOver.current) return;
    isOver.current = true;
    navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name: route }] }));
  }

  const onBack = useEffectEvent(checkAndNavigate);
  useEffect(
    () =>
      onNetworkChange((state) => {
        if (!getOfflineStatus(state)) onBack();
      }),
    [],
  );

  return <NoInternetNotice onRetry={checkAndNavigate} />;
}
