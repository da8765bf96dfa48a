/** Reads a list that the backend sends either as it is or as JSON text. Anything else gives an empty list. */
export function safeParse<Item>(sent: unknown): Item[] {
  try {
    const value = typeof sent === 'string' ? JSON.parse(sent) : sent;
    return Array.isArray(value) ? value : [];
  } catch {
    return [];
  }
}
