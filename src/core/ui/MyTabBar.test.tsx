import { fireEvent, render, screen } from '@testing-library/react';
import { MyTabBar } from './MyTabBar';

test('only a tab that is not active yet is jumped to', () => {
  const jumpTo = jest.fn();
  const routes = [
    { key: 'ongoing', title: 'Ongoing' },
    { key: 'history', title: 'History' },
  ];
  render(<MyTabBar navigationState={{ index: 0, routes }} jumpTo={jumpTo} />);
  fireEvent.click(screen.getByRole('tab', { name: 'Ongoing' }));
  fireEvent.click(screen.getByRole('tab', { name: 'History' }));
  expect(jumpTo.mock.calls).toEqual([['history']]);
});
