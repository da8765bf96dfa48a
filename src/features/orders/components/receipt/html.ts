/** A piece of HTML. Only `html` can create one, so text from outside never becomes markup. */
class Markup {
  constructor(private readonly text: string) {}
  toString() {
    return this.text;
  }
}

type Value = Markup | string | number | false | null | undefined | Value[];

export type { Markup };

/**
 * A template for HTML. Texts are escaped, `Markup` and lists are inserted as they are, and missing values
 * leave nothing.
 */
export function html(parts: TemplateStringsArray, ...values: Value[]): Markup {
  return new Markup(String.raw({ raw: parts }, ...values.map(toMarkup)));
}

function toMarkup(value: Value): string {
  if (value === false || value === null || value === undefined) return '';
  if (Array.isArray(value)) return value.map(toMarkup).join('');
  if (value instanceof Markup) return String(value);
  return String(value).replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);
}
