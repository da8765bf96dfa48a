/** A piece of a page. Only `html` makes it, so no text from outside ever becomes markup. */
class Markup {
  constructor(private readonly text: string) {}
  toString() {
    return this.text;
  }
}

type Value = Markup | string | number | false | null | undefined | Value[];

export type { Markup };

/** Values come in as text, pieces as they are, lists one after the other; what is missing leaves nothing. */
export function html(parts: TemplateStringsArray, ...values: Value[]): Markup {
  return new Markup(String.raw({ raw: parts }, ...values.map(toMarkup)));
}

function toMarkup(value: Value): string {
  if (value === false || value === null || value === undefined) return '';
  if (Array.isArray(value)) return value.map(toMarkup).join('');
  if (value instanceof Markup) return String(value);
  return String(value).replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);
}
