import type { InfiniteData } from '@tanstack/react-query';
import type { Page } from './usePagedQuery';

/** A cached list with some of its rows changed. What holds no rows stays as it is. */
export function changeRecords<Item>(
  list: InfiniteData<Page<Item>> | undefined,
  change: (item: Item) => Item,
): InfiniteData<Page<Item>> | undefined {
  if (!list?.pages) return list;
  const pages = list.pages.map((page) =>
    page.data?.records ? { ...page, data: { ...page.data, records: page.data.records.map(change) } } : page,
  );
  return { ...list, pages };
}
