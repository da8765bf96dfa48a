import { type InfiniteData, type QueryKey, useInfiniteQuery } from '@tanstack/react-query';
import type { ApiResponse, PagedRecords } from './types';

export type Page<Item> = ApiResponse<PagedRecords<Item> | null>;

/** The page after this one; a reply without `data` is an empty last page. */
export function nextPage<Item>({ data }: Page<Item>): number | undefined {
  return data && data.page < Math.ceil(data.total / data.limit) ? data.page + 1 : undefined;
}

const recordsOf = <Item>({ pages }: InfiniteData<Page<Item>>): Item[] =>
  pages.flatMap(({ data }) => data?.records ?? []);

/** A list that loads page by page. The cache keeps the replies whole; `records` are all rows so far. */
export function usePagedQuery<Item>(options: {
  queryKey: QueryKey;
  request: (page: number) => Promise<Page<Item>>;
  enabled?: boolean;
  staleTime?: number;
}) {
  const { queryKey, request, enabled, staleTime } = options;
  const query = useInfiniteQuery({
    queryKey,
    queryFn: ({ pageParam }) => request(pageParam),
    initialPageParam: 1,
    getNextPageParam: nextPage<Item>,
    select: recordsOf<Item>,
    enabled,
    staleTime,
  });
  return {
    records: query.data ?? [],
    /** The first page is on its way. */
    isLoading: query.isLoading,
    /** Nothing could be loaded. Rows that are there stay when a later request fails. */
    isError: query.isLoadingError,
    isRefetching: query.isRefetching && !query.isFetchingNextPage,
    isLoadingMore: query.isFetchingNextPage,
    isLoadMoreError: query.isFetchNextPageError,
    refetch: query.refetch,
    /** To be called when the end of the list comes near. */
    loadMore: () => {
      if (query.hasNextPage && !query.isFetchingNextPage) query.fetchNextPage();
    },
  };
}
