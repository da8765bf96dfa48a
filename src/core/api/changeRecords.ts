import type { CachedList } from './usePagedQuery';

/** Changes rows of a cached list. */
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
