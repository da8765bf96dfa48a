const SECRETS =
  'token|auth-token|authorization|password|otp|otpCode|voucherCode|ephemeralKey|paymentIntent|\\w*secret';
const secretField = new RegExp(`^(?:${SECRETS})$`, 'i');
/** Requests and messages are printed as JSON, where `message` is what people write to each other. */
const secretInJson = new RegExp(`("(?:${SECRETS}|message)"\\s*:\\s*)("(?:[^"\\\\]|\\\\.)*"|[\\d.]+)`, 'gi');

/** Writes to the console, also in releases, with secrets masked at any depth. */
export function print(...values: unknown[]): void {
  // biome-ignore lint/suspicious/noConsole: everything that the app writes to the console goes through here
  console.log(...values.map((value) => masked(value, new Map())));
}

/** Errors of requests contain themselves, so copies are remembered. */
function masked(value: unknown, copies: Map<object, object>): unknown {
  if (typeof value === 'string') return value.replace(secretInJson, '$1"***"');
  if (typeof value !== 'object' || value === null || value instanceof Date) return value;
  const known = copies.get(value);
  if (known) return known;

  const copy = value instanceof Error ? copyOfError(value) : Array.isArray(value) ? [] : {};
  copies.set(value, copy);
  const fields = Object.entries(value).map(([name, field]) => [
    name,
    secretField.test(name) && field ? '***' : masked(field, copies),
  ]);
  return Object.assign(copy, Object.fromEntries(fields));
}

function copyOfError({ name, message, stack }: Error): Error {
  return Object.assign(new Error(message), { name, stack });
}
