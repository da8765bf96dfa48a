/*
 * Checks how categories become rows and which category a range of visible rows belongs to. Both
 * tests share one list of rows, so a change to the sample menu also shifts the ranges in the
 * second test.
 */
import { categoryInView, type MenuListRow, toMenuRows } from './menuRows';

const dishes = (...names: string[]) =>
  names.map((name) => ({ name, soldCount: 0, minMenuCommissionPrice: 5 }));

/** Describes a row in a few words. */
function inWords(row: MenuListRow): string {
  if (row.kind === 'categoryTabs') return 'tabs';
  if (row.kind === 'header') return `# ${row.data.categoryName} ${row.data.itemCount}`;
  if (row.kind === 'menuItem') return row.menu.name;
  return `${row.leftItem.name} | ${row.rightItem?.name ?? ''}`;
}

/**
 * The capitals in the first name check that case is ignored; "Soups" has no data at all, unlike
 * the empty "Recommended".
 */
const rows = toMenuRows([
  { categoryId: 1, categoryName: 'POPULAR dishes', data: dishes('A', 'B', 'C') },
  { categoryId: 2, categoryName: 'Recommended', data: [] },
  { categoryId: 3, categoryName: 'Soups' },
  { categoryId: 4, categoryName: 'Rice', data: dishes('D', 'E') },
]);

test('popular dishes come in pairs, all others one by one', () => {
  expect(rows.map(inWords)).toEqual([
    'tabs',
    '# POPULAR dishes 3',
    'A | B',
    'C | ',
    '# Recommended 0',
    '# Soups 0',
    '# Rice 2',
    'D',
    'E',
  ]);
});

// The numbers are slice bounds and the expected category index. Rows 2 to 4 are "A | B", "C | "
// and the Recommended heading, so the heading wins with 1.
test.each([
  ['the top', 0, 3, 0],
  ['a heading below other dishes', 2, 5, 1],
  ['dishes between two headings', 7, 9, 3],
  ['the tabs alone', 0, 1, undefined],
])('%s belongs to its category', (_, start, end, category) => {
  expect(categoryInView(rows.slice(start, end))).toBe(category);
});
