import { act, render, screen } from '@testing-library/react';
import { Shared } from '@/core/platform/Shared';
import { NumberBadge } from './NumberBadge';
import { WarehouseRow } from './WarehouseRow';

jest.mock('./NumberBadge', () => {
  const actual = jest.requireActual('./NumberBadge');
  return { NumberBadge: jest.fn(actual.NumberBadge) };
});

test('of 100 collection points, a choice redraws only the one before and the new one', () => {
  const choice = new Shared<number | null>(3);
  const rows = Array.from({ length: 100 }, (_, index) => ({ id: index + 1, address: `Lot ${index + 1}` }));
  render(
    rows.map((row) => (
      <WarehouseRow
        key={row.id}
        warehouse={{ ...row, lat: '3.1', lng: '101.7', isEnabled: 1 }}
        number={row.id}
        choice={choice}
        onChoose={({ id }) => choice.set(id)}
      />
    )),
  );
  jest.mocked(NumberBadge).mockClear();
  act(() => screen.getByText('Lot 70').click());
  expect(jest.mocked(NumberBadge).mock.calls.map(([{ number, isChosen }]) => [number, isChosen])).toEqual([
    [3, false],
    [70, true],
  ]);
});
