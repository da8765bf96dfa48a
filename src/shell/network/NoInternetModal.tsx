import { Overlay } from '@/core/ui/Overlay';
import { NoInternetNotice } from './NoInternetNotice';

/**
 * Covers the running app until the connection is back. At the start of the app, `NoInternet` is shown
 * instead.
 */
export function NoInternetModal({ visible, onRetry }: { visible: boolean; onRetry: () => void }) {
  return (
    <Overlay visible={visible} label="No Internet Connection" animationType="none">
      <NoInternetNotice onRetry={onRetry} />
    </Overlay>
  );
}
