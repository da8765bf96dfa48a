import { useState } from 'react';
import { Overlay } from '@/core/ui/Overlay';
import { hasStarted } from '../navigation/navigationRef';
import { NoInternetNotice } from './NoInternetNotice';

type Actions = { onRetry: () => void; onShowPage: () => void };

/**
 * Covers the running app until the connection is back. At the start of the app, `NoInternet` is shown
 * instead.
 */
export function NoInternetModal({ visible, ...actions }: Actions & { visible: boolean }) {
  return (
    <Overlay visible={visible} label="No Internet Connection" animationType="none">
      <Cover {...actions} />
    </Overlay>
  );
}

/** A component of its own, so that it looks when the notice opens, not when the app starts. */
function Cover({ onRetry, onShowPage }: Actions) {
  const [hasPage] = useState(hasStarted);
  return <NoInternetNotice onRetry={onRetry} onShowPage={hasPage ? onShowPage : undefined} />;
}
