import { Overlay } from '@/core/ui/Overlay';
import { NoInternetNotice } from './NoInternetNotice';

type Props = { visible: boolean; onRetry: () => void; onShowPage: () => void };

/** Covers the running app until the connection is back. */
export function NoInternetModal({ visible, ...actions }: Props) {
  return (
    <Overlay visible={visible} label="No Internet Connection" animationType="none">
      <NoInternetNotice {...actions} />
    </Overlay>
  );
}
