import { loginFault, newPasswordFault, signupFault } from './formFaults';

test.each([
  ['', 'secret', 'Please enter both your email & password'],
  ['aina@example.com', '', 'Please enter both your email & password'],
  ['aina@example', 'secret', 'Please enter a valid email address.'],
  ['aina@.com', 'secret', 'Please enter a valid email address.'],
  ['aina@home@example.com', 'secret', 'Please enter a valid email address.'],
  ['aina rahman@example.com', 'secret', 'Please enter a valid email address.'],
  ['.aina.r@mail.example.com', 'x', undefined],
])('login with %j and %j', (email, password, fault) => {
  expect(loginFault({ email, password })).toBe(fault);
});

test.each([
  ['', 'aina', 'secret', 'Please provide required fields.'],
  ['Aina', 'aina', 'short', 'Please enter a valid email address.'],
  ['Aina', 'aina@example.com', 'short', 'Password is minimum 6 characters.'],
  ['Aina', 'aina@example.com', '      ', undefined],
])('sign-up as %j with %j and %j', (name, email, password, fault) => {
  expect(signupFault({ name, email, password })).toBe(fault);
});

test.each([
  ['', '', 'Password is required'],
  ['short', '', 'Password is minimum 6 characters.'],
  ['secret', '', 'Please confirm your password'],
  ['secret', 'Secret', 'Passwords do not match.'],
  ['secret', 'secret', undefined],
])('new password %j, confirmed as %j', (password, confirmPassword, fault) => {
  expect(newPasswordFault(password, confirmPassword)).toBe(fault);
});
