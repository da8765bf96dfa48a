import { fireEvent, render, screen } from '@testing-library/react';
import { BottomSheetUtils } from '@/core/utils/bottomSheet';
import { SheetOptionList } from './SheetOptionList';

test('the marked row too reports its value, and then closes the sheet', () => {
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
  fireEvent.click(screen.getByRole('radio', { checked: true }));
  expect(steps).toEqual(['delivered', 'hidden']);
});
