import type { ServiceCategory } from '@/features/services/types';
import { call } from '../../core/calls';
import { Records } from '../../core/records';

type Row = [id: number, name: string, picture: string];

const rows: Row[] = [
  [1, 'Plumbing', 'plumbing'],
  [2, 'Electrical', 'electrical'],
  [3, 'Cleaning', 'cleaning'],
  [4, 'Air conditioning', 'air-conditioning'],
  [5, 'Painting', 'painting'],
  [6, 'Moving', 'moving'],
  [7, 'Gardening', 'gardening'],
  [8, 'Beauty', 'beauty'],
  [9, 'Tutoring', 'tutoring'],
  [10, 'Repairs', 'repairs'],
];

/** By category. Moving and gardening have none. */
const subcategoryRows: Record<number, Row[]> = {
  1: [
    [11, 'Taps and showers', 'taps'],
    [12, 'Drains and toilets', 'drains'],
    [13, 'Pipes and tanks', 'pipes'],
    [14, 'Kitchens', 'kitchens'],
  ],
  2: [
    [21, 'Lights and fans', 'lights'],
    [22, 'Wiring and safety', 'wiring'],
  ],
  3: [
    [31, 'Homes and offices', 'homes'],
    [32, 'Sofas and mattresses', 'sofas'],
    [33, 'Laundry', 'laundry'],
  ],
  4: [
    [41, 'Service and cleaning', 'cooling'],
    [42, 'Repair and installation', 'cooler-repair'],
  ],
  5: [
    [51, 'Indoors', 'indoors'],
    [52, 'Outdoors', 'outdoors'],
  ],
  8: [
    [81, 'Hair', 'hair'],
    [82, 'Nails and make-up', 'make-up'],
    [83, 'Massage', 'massage'],
  ],
  9: [
    [91, 'School subjects', 'school'],
    [92, 'Languages', 'languages'],
    [93, 'Music', 'music'],
  ],
  10: [
    [101, 'Phones and computers', 'computers'],
    [102, 'Appliances', 'appliances'],
    [103, 'Carpentry', 'carpentry'],
    [104, 'Handyman', 'handyman'],
  ],
};

export const categories = new Records<ServiceCategory>(
  'serviceCategories',
  rows.map((row) => newCategory('service-categories', row)),
);

export const subcategories = new Records<ServiceCategory & { categoryId: number }>(
  'serviceSubcategories',
  Object.entries(subcategoryRows).flatMap(([categoryId, rows]) =>
    rows.map((row) => ({ ...newCategory('service-subcategories', row), categoryId: Number(categoryId) })),
  ),
);

function newCategory(folder: string, [id, name, picture]: Row): ServiceCategory {
  return { id, name, iconURL: `/pictures/${folder}/${picture}.webp` };
}

type Search = { categoryId?: number | null; searchText?: string | null };

call<Search>('POST /service/provider/categories/getAll', 'guest', ({ body }) => ({
  records: categories.all().filter((category) => holds(category, body)),
}));

call<Search>('POST /service/provider/subcategories/getAll', 'guest', ({ body }) => ({
  records: subcategories
    .all()
    .filter((subcategory) => subcategory.categoryId === body.categoryId && holds(subcategory, body))
    .map(({ id, name, iconURL }) => ({ id, name, iconURL })),
}));

function holds({ name }: ServiceCategory, { searchText }: Search): boolean {
  return name.toLowerCase().includes(searchText?.toLowerCase() ?? '');
}
