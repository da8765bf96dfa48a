/** The first mistake in a form, as a text for the user. */
type Fault = string | undefined;

const SHORTEST_PASSWORD = 6;

export function loginFault({ email, password }: { email: string; password: string }): Fault {
  if (!email || !password) return 'Please enter both your email & password';
  if (!isEmail(email)) return 'Please enter a valid email address.';
  return undefined;
}

export function signupFault(form: { email: string; name: string; password: string }): Fault {
  if (!form.email || !form.name || !form.password) return 'Please provide required fields.';
  if (!isEmail(form.email)) return 'Please enter a valid email address.';
  if (isShort(form.password)) return 'Password is minimum 6 characters.';
  return undefined;
}

export function newPasswordFault(password: string, confirmPassword: string): Fault {
  if (!password) return 'Password is required';
  if (isShort(password)) return 'Password is minimum 6 characters.';
  if (!confirmPassword) return 'Please confirm your password';
  if (password !== confirmPassword) return 'Passwords do not match.';
  return undefined;
}

const isEmail = (text: string) => /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(text);
const isShort = (password: string) => password.length < SHORTEST_PASSWORD;
