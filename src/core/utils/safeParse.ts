/** A list that the backend sends as JSON text. Whatever else stands there counts as an empty one. */
export function safeParse<Item>(text: unknown): Item[] {
  if (typeof text !== 'string') return [];
  try {
    const value = JSON.parse(text);
    return Array.isArray(value) ? value : [];
  } catch {
    return [];
  }
}
