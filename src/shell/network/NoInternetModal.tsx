import { Overlay } from '@/core/ui/Overlay';
import { NoInternetNotice } from './NoInternetNotice';

/** The back button does nothing here: only the network's return ends it. */
export function NoInternetModal({ visible, onRetry }: { visible: boolean; onRetry: () => void }) {
  return (
    <Overlay visible={visible} label="No Internet Connection" animationType="none">
      <NoInternetNotice onRetry={onRetry} />
    </Overlay>
  );
}
