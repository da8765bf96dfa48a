/*
 * Opens sheets through `BottomSheetUtils` and records in `ended` whose `onClose` has run.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { type BottomSheetConfig, BottomSheetUtils } from '@/core/utils/bottomSheet';
import { BottomSheetManager } from './BottomSheetManager';

const show = (config: BottomSheetConfig) => act(() => BottomSheetUtils.show(config));
const pressBack = () => fireEvent.keyUp(window, { key: 'Escape' });

test('each sheet starts from the defaults and ends once', () => {
  const ended: string[] = [];
  render(<BottomSheetManager />);

  // Without `enablePanDown`, the back key must leave the sheet open.
  show({ header: 'Payment Method', enablePanDown: false, onClose: () => ended.push('payment') });
  pressBack();
  screen.getByText('Payment Method');
  // Gives no `enablePanDown`, so the default applies again and not the previous sheet's false.
  show({ content: 'Rate your rider', onClose: () => ended.push('rating') });
  expect(screen.queryByText('Payment Method')).toBeNull();
  screen.getByText('Rate your rider');
  expect(ended).toEqual([]);
  pressBack();
  // The back key has already ended this sheet, so `onClose` must not run again.
  act(() => BottomSheetUtils.hide());
  expect(ended).toEqual(['rating']);
});
