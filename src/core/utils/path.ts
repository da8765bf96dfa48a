/**
 * Builds a request's path and encodes its values, so that none can lead to another address:
 * path`/customer/${id}`. "+" stays as it is, because phone numbers start with it.
 */
export function path(texts: TemplateStringsArray, ...values: (string | number)[]): string {
  return String.raw({ raw: texts }, ...values.map(encode));
}

function encode(value: string | number): string {
  const text = String(value);
  // URL parsers also read "%2E%2E" as "..", so dots must be encoded twice.
  const name = text === '.' || text === '..' ? text.replaceAll('.', '%2E') : text;
  return encodeURIComponent(name).replaceAll('%2B', '+');
}
