import { FlashList, type FlashListProps } from '@shopify/flash-list';
import { type ReactElement, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { usePagedQuery } from '@/core/api/usePagedQuery';
import { useOneRun } from '@/core/utils/useOneRun';
import { ActivityLoaderAnimation } from './ActivityLoaderAnimation';
import { BottomInset } from './BottomInset';
import { commonStyles } from './commonStyles';
import { ErrorState } from './ErrorState';
import { Loading } from './Loading';
import { PullToRefresh } from './PullToRefresh';
import { Repeat } from './Repeat';

type OwnProps<Item> = {
  query: ReturnType<typeof usePagedQuery<Item>>;
  keyExtractor: (item: Item, index: number) => string;
  /** Above the rows, and shown even without any. */
  header?: ReactElement;
  /** Placeholder of one row. Three are shown while loading; without one, the app's loader. */
  skeleton?: ReactElement;
  /** How many of them are shown while the first page loads. */
  firstSkeletons?: number;
  /** Shown when there is nothing to list. */
  empty?: ReactElement;
  /** Shown when nothing could be loaded, instead of `errorText` and a retry. */
  failed?: ReactElement;
  errorText: string;
  retryText?: string;
  /** For pages that show more than the list: reloads all of it when the list is pulled down. */
  onRefresh?: () => Promise<unknown>;
};

type Props<Item> = OwnProps<Item> &
  Omit<
    FlashListProps<Item>,
    | 'data'
    | 'refreshControl'
    | 'onEndReached'
    | 'ListHeaderComponent'
    | 'ListEmptyComponent'
    | 'ListFooterComponent'
    | keyof OwnProps<Item>
  >;

/**
 * A list that loads its next page while the user scrolls, and reloads when pulled down. When either fails,
 * the rows stay and a retry shows above or below them.
 */
export function PagedList<Item>({
  query,
  header,
  skeleton,
  firstSkeletons = 3,
  empty,
  errorText,
  retryText,
  failed,
  onRefresh,
  contentContainerStyle,
  keyExtractor,
  ...props
}: Props<Item>) {
  const { isRunning, run } = useOneRun();
  const { records, isRefetching, isLoadMoreError, loadMore } = query;
  // FlashList looks for its end anew with each new array.
  const rows = useMemo(() => withoutRepeats(records, keyExtractor), [records, keyExtractor]);
  const renderLoader = (rows: number) =>
    skeleton ? (
      <Loading>
        <Repeat times={rows}>{skeleton}</Repeat>
      </Loading>
    ) : (
      <ActivityLoaderAnimation />
    );
  const retry = (load: () => unknown) => (
    <ErrorState message={errorText} retryText={retryText} onRetry={load} />
  );

  function renderInsteadOfRows() {
    if (query.isLoading || isRefetching) return renderLoader(firstSkeletons);
    if (query.isError) return failed ?? retry(query.refetch);
    return empty;
  }

  return (
    <FlashList
      onEndReachedThreshold={0.3}
      keyboardShouldPersistTaps="handled"
      // Otherwise rows that a refresh adds at the top would be out of sight.
      maintainVisibleContentPosition={{ disabled: true }}
      {...props}
      data={rows}
      keyExtractor={keyExtractor}
      ListHeaderComponent={
        <>
          {header}
          {query.isRefetchError && !isRefetching && <View style={styles.notice}>{retry(query.refetch)}</View>}
        </>
      }
      ListEmptyComponent={renderInsteadOfRows()}
      ListFooterComponent={
        <>
          {query.isLoadingMore && renderLoader(3)}
          {isLoadMoreError && !query.isLoadingMore && <View style={styles.notice}>{retry(loadMore)}</View>}
          <BottomInset />
        </>
      }
      contentContainerStyle={[commonStyles.flexGrow, contentContainerStyle]}
      refreshControl={
        <PullToRefresh
          refreshing={isRunning || isRefetching}
          onRefresh={() => run(onRefresh ?? query.refetch)}
        />
      }
      onEndReached={isLoadMoreError ? undefined : loadMore}
    />
  );
}

/** A record that moves up or down in the backend's order can come with two pages. */
function withoutRepeats<Item>(records: Item[], keyOf: (item: Item, index: number) => string): Item[] {
  return [...new Map(records.map((record, index) => [keyOf(record, index), record])).values()];
}

const styles = StyleSheet.create({ notice: { padding: 16 } });
