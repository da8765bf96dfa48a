import { act, fireEvent, render, screen } from '@testing-library/react';
import { BottomSheetUtils } from '@/core/utils/bottomSheet';
import { SheetOptionList } from './SheetOptionList';

test('once it could be read, the marked row too reports its value, and then closes the sheet', () => {
  jest.useFakeTimers();
  const steps: string[] = [];
  jest.spyOn(BottomSheetUtils, 'hide').mockImplementation(() => steps.push('hidden'));
  render(
    <SheetOptionList
      options={[
        { id: 1, label: 'All', value: 'all' },
        { id: 2, label: 'Delivered', value: 'delivered' },
      ]}
      selectedValue="delivered"
      onOptionSelected={(value) => steps.push(value)}
    />,
  );
  const marked = screen.getByRole('radio', { checked: true });
  fireEvent.click(marked);
  act(() => jest.advanceTimersByTime(600));
  fireEvent.click(marked);
  expect(steps).toEqual(['delivered', 'hidden']);
});
