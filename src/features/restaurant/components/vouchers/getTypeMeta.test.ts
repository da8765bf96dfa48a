import { getTypeMeta } from './getTypeMeta';

const voucher = { type: 'price_off', discount: 5, minCartValue: null, maxCapped: null, title: '' } as const;

test.each([
  [{ minCartValue: 20, maxCapped: 0 }, 'Save RM 5', 'Instant price off on your bill • Min RM 20'],
  [
    { type: 'discount', discount: 10, maxCapped: 15 } as const,
    '10% OFF',
    'Limited time percentage discount • Cap RM 15',
  ],
  [
    { title: 'Just for you', minCartValue: 12.5, maxCapped: 4 },
    'Just for you',
    'Instant price off on your bill • Min RM 12.5 • Cap RM 4',
  ],
  [{ type: 'mystery' as 'discount' }, 'Special Voucher', 'Apply at checkout and save more'],
])('%j promises "%s": "%s"', (fields, title, subtitle) => {
  expect(getTypeMeta({ ...voucher, ...fields })).toMatchObject({ title, subtitle });
});
