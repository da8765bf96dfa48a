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

test.each([
  [undefined, 'off'],
  ['name', 'name'],
] as const)('a field that asks for the completion %s has "%s"', (autoComplete, completion) => {
  render(<CustomTextInput label="Name" {...(autoComplete && { autoComplete })} />);
  expect(screen.getByLabelText('Name').getAttribute('autocomplete')).toBe(completion);
});

test('a text that was filled in can be longer than what may be typed', () => {
  render(<CustomTextInput label="Name" maxLength={15} value="Nur Aina binti Rahman" />);
  expect(screen.getByLabelText('Name').getAttribute('maxlength')).toBe('21');
});

test('a field stays the same while it is locked for a request', () => {
  const note = (editable: boolean) => (
    <CustomTextInput label="Note" multiline value="No onions" editable={editable} onChangeText={() => {}} />
  );
  const { rerender } = render(note(true));
  const field = screen.getByLabelText('Note');
  rerender(note(false));
  expect(screen.getByLabelText('Note')).toBe(field);
});
