import type { CachedList } from './usePagedQuery';

/** Changes rows of a cached list. With null a row is removed. */
export function changeRecords<Item>(
  list: CachedList<Item> | undefined,
  change: (item: Item) => Item | null,
): CachedList<Item> | undefined {
  if (!list?.pages) return list;
  const changed = (records: Item[]) => records.flatMap((item) => change(item) ?? []);
  const pages = list.pages.map((page) =>
    page.data?.records ? { ...page, data: { ...page.data, records: changed(page.data.records) } } : page,
  );
  return { ...list, pages };
}
