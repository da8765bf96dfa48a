import { RefreshControl } from '@/core/platform/RefreshControl';
import type { RefreshControlProps } from '@/core/platform/types';
import { retryPictures } from './useFailedPicture';

/** For `refreshControl` of lists and scroll views. Pictures that could not be loaded get another try too. */
export function PullToRefresh({ onRefresh, ...props }: RefreshControlProps) {
  return (
    <RefreshControl
      {...props}
      onRefresh={() => {
        retryPictures();
        onRefresh();
      }}
    />
  );
}
