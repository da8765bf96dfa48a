import { act, fireEvent, render, screen } from '@testing-library/react';
import { PhoneOtpOptionsModal } from './PhoneOtpOptionsModal';

test('no code is sent by a way that nobody has read', () => {
  jest.useFakeTimers();
  const onSelect = jest.fn();
  const modal = (isVisible: boolean) => (
    <PhoneOtpOptionsModal isVisible={isVisible} onClose={jest.fn()} onSelect={onSelect} />
  );
  const { rerender } = render(modal(false));
  act(() => jest.advanceTimersByTime(600));
  rerender(modal(true));
  fireEvent.click(screen.getByText('WhatsApp'));
  act(() => jest.advanceTimersByTime(600));
  fireEvent.click(screen.getByText('SMS'));
  expect(onSelect.mock.calls).toEqual([['sms']]);
});
