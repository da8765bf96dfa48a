import { FlashList, type FlashListProps } from '@shopify/flash-list';
import type { ReactElement } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { usePagedQuery } from '@/core/api/usePagedQuery';
import { RefreshControl } from '@/core/platform/RefreshControl';
import { ActivityLoaderAnimation } from './ActivityLoaderAnimation';
import { commonStyles } from './commonStyles';
import { ErrorState } from './ErrorState';

type Props<Item> = Omit<FlashListProps<Item>, 'data' | 'refreshControl' | 'onEndReached'> & {
  query: ReturnType<typeof usePagedQuery<Item>>;
  /** Placeholder of one row. Three of them stand where rows are loading, or else the app's loader. */
  skeleton?: ReactElement;
  /** Shown when there is nothing to list. */
  empty: ReactElement;
  errorText: string;
  retryText?: string;
};

/** A list that loads its next page before the end is reached, and everything again when it is pulled down. */
export function PagedList<Item>({
  query,
  skeleton,
  empty,
  errorText,
  retryText,
  contentContainerStyle,
  ...props
}: Props<Item>) {
  const { bottom } = useSafeAreaInsets();
  const { records, isLoading, isRefetching, isLoadingMore, isLoadMoreError, loadMore } = query;
  if (query.isError) {
    return <ErrorState message={errorText} retryText={retryText} onRetry={query.refetch} />;
  }
  return (
    <FlashList
      onEndReachedThreshold={0.3}
      keyboardShouldPersistTaps="handled"
      ListEmptyComponent={isLoading || isRefetching ? null : empty}
      ListFooterComponent={
        isLoading || isLoadingMore ? (
          <View style={commonStyles.skeletonAnimationContainer}>
            {skeleton ?? <ActivityLoaderAnimation />}
            {skeleton}
            {skeleton}
          </View>
        ) : isLoadMoreError ? (
          <ErrorState message={errorText} retryText={retryText} onRetry={loadMore} />
        ) : null
      }
      {...props}
      data={records}
      // The app draws behind the system's own bar at the bottom.
      contentContainerStyle={[commonStyles.flexGrow, { paddingBottom: bottom }, contentContainerStyle]}
      refreshControl={<RefreshControl refreshing={isRefetching} onRefresh={query.refetch} />}
      onEndReached={isLoadMoreError ? undefined : loadMore}
    />
  );
}
