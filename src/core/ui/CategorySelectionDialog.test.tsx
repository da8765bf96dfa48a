import { act, fireEvent, render, screen } from '@testing-library/react';
import { CategorySelectionDialog } from './CategorySelectionDialog';

const names = ['Late', 'Too late', 'Wrong item', 'Cold', 'Spilled', 'Missing', 'Rude', 'Damaged', 'Other'];
const categories = names.map((name, id) => ({ id, name }));
const rows = () => screen.queryAllByRole('radio').map((row) => row.textContent);

test.each([
  [' LATE ', ['Late', 'Too late']],
  ['   ', names],
  ['nothing', []],
])('a search for "%s"', (query, found) => {
  render(
    <CategorySelectionDialog
      visible
      categories={categories}
      onClose={jest.fn()}
      onCategorySelected={jest.fn()}
    />,
  );
  fireEvent.change(screen.getByPlaceholderText('Search...'), { target: { value: query } });
  expect(rows()).toEqual(found);
});

test('a short list has no search; a choice hands over the whole entry, then closes, but not unread', () => {
  jest.useFakeTimers();
  const steps: unknown[] = [];
  render(
    <CategorySelectionDialog
      visible
      categories={categories.slice(0, 8)}
      selectedCategory="late"
      onClose={() => steps.push('closed')}
      onCategorySelected={(category) => steps.push(category)}
    />,
  );
  expect(screen.queryByPlaceholderText('Search...')).toBeNull();
  expect(screen.queryByRole('radio', { checked: true })).toBeNull();
  fireEvent.click(screen.getByText('Late'));
  act(() => jest.advanceTimersByTime(600));
  fireEvent.click(screen.getByText('Cold'));
  expect(steps).toEqual([{ id: 3, name: 'Cold' }, 'closed']);
});
