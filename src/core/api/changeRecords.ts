import type { CachedList } from './usePagedQuery';

/** A cached list with some of its rows changed. What holds no rows stays as it is. */
export function changeRecords<Item>(
  list: CachedList<Item> | undefined,
  change: (item: Item) => Item,
): CachedList<Item> | undefined {
  if (!list?.pages) return list;
  const pages = list.pages.map((page) =>
    page.data?.records ? { ...page, data: { ...page.data, records: page.data.records.map(change) } } : page,
  );
  return { ...list, pages };
}
