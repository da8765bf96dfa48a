import { fireEvent, render, screen } from '@testing-library/react';
import { CustomText } from './CustomText';
import { CustomTextInput } from './CustomTextInput';

test('a password hides until its eye is pressed, which takes the place of the right element', () => {
  render(<CustomTextInput label="Password" type="password" rightChild={<CustomText>Change</CustomText>} />);
  const field = screen.getByLabelText('Password');
  expect(field.getAttribute('type')).toBe('password');
  expect(screen.queryByText('Change')).toBeNull();

  fireEvent.click(screen.getByRole('button', { name: 'Show password' }));
  expect(field.getAttribute('type')).toBeNull();
});

test('correction and completion stay off, whatever the caller asks for', () => {
  render(<CustomTextInput label="Name" autoCorrect autoComplete="name" />);
  const field = screen.getByLabelText('Name');
  expect([field.getAttribute('autocorrect'), field.getAttribute('autocomplete')]).toEqual(['off', 'off']);
});
