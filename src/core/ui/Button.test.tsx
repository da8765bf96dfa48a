import { fireEvent, render, screen } from '@testing-library/react';
import { Button } from './Button';

test.each([
  ['ready', {}, 1, '1'],
  ['loading', { loading: true }, 0, '1'],
  ['disabled', { disabled: true }, 0, '0.7'],
])('%s: presses taken and opacity, over an opacity of the caller', (_state, props, presses, opacity) => {
  const onPress = jest.fn();
  render(<Button label="PAY" onPress={onPress} buttonStyle={{ opacity: 1 }} {...props} />);
  const button = screen.getByRole('button', { name: 'PAY' });
  fireEvent.click(button);
  expect(onPress).toHaveBeenCalledTimes(presses);
  expect(getComputedStyle(button).opacity).toBe(opacity);
});
