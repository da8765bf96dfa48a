import {
  type InfiniteData,
  infiniteQueryOptions,
  type QueryKey,
  useInfiniteQuery,
} from '@tanstack/react-query';
import type { ApiResponse, PagedRecords } from './types';

export type Page<Item> = ApiResponse<PagedRecords<Item> | null>;

/** What the cache holds for a list: the replies as they came. Change rows with `changeRecords`. */
export type CachedList<Item> = InfiniteData<Page<Item>, number>;

type PagedQuery<Item> = {
  queryKey: QueryKey;
  request: (page: number) => Promise<Page<Item>>;
  enabled?: boolean;
  staleTime?: number;
};

/** Declares a list that loads page by page, like `queryOptions` does for a single record. */
export function pagedQueryOptions<Item>({ request, ...options }: PagedQuery<Item>) {
  return infiniteQueryOptions({
    ...options,
    queryFn: ({ pageParam }) => request(pageParam),
    initialPageParam: 1,
    getNextPageParam: nextPage<Item>,
  });
}

/** Counts from the page that was asked for, because some replies name it `page` and others `pageNo`. */
function nextPage<Item>({ data }: Page<Item>, _: unknown, page: number): number | undefined {
  return data && page < Math.ceil(data.total / data.limit) ? page + 1 : undefined;
}

export const recordsOf = <Item>({ pages }: CachedList<Item>): Item[] =>
  pages.flatMap(({ data }) => data?.records ?? []);

/** The rows loaded so far, and the state that a `PagedList` needs. Rows stay when a later request fails. */
export function usePagedQuery<Item>(options: ReturnType<typeof pagedQueryOptions<Item>>) {
  const query = useInfiniteQuery({ ...options, select: recordsOf<Item> });
  return {
    records: query.data ?? [],
    /** The first page is loading. */
    isLoading: query.isLoading,
    /** The first page failed. */
    isError: query.isLoadingError,
    isRefetching: query.isRefetching,
    isRefetchError: query.isRefetchError,
    isLoadingMore: query.isFetchingNextPage,
    isLoadMoreError: query.isFetchNextPageError,
    refetch: query.refetch,
    /** Call it when the end of the list is near. */
    loadMore: () => {
      if (query.hasNextPage && !query.isFetchingNextPage) query.fetchNextPage();
    },
  };
}
