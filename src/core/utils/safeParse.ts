/**
 * Reads a list that the backend sends either as it is or as JSON text, without its empty rows. Anything else gives an
 * empty list.
 */
export function safeParse<Item>(sent: unknown): Item[] {
  try {
    const value = typeof sent === 'string' ? JSON.parse(sent) : sent;
    return Array.isArray(value) ? value.filter((item) => item !== null) : [];
  } catch {
    return [];
  }
}
