/**
 * A request's path in which no value can change where it leads or add a query: path`/customer/${id}`.
 * "+" stays readable, as phone numbers begin with it.
 */
export function path(texts: TemplateStringsArray, ...values: (string | number)[]): string {
  return String.raw({ raw: texts }, ...values.map(encode));
}

function encode(value: string | number): string {
  const text = String(value);
  // Whoever resolves an address takes "%2E%2E" for a step up as well: only a second encoding keeps it a name.
  const name = text === '.' || text === '..' ? text.replaceAll('.', '%2E') : text;
  return encodeURIComponent(name).replaceAll('%2B', '+');
}
