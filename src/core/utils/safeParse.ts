/** Reads a list that the backend sends as JSON text. Anything else gives an empty list. */
export function safeParse<Item>(text: unknown): Item[] {
  if (typeof text !== 'string') return [];
  try {
    const value = JSON.parse(text);
    return Array.isArray(value) ? value : [];
  } catch {
    return [];
  }
}
