let last = 0;

/** Tells a message from the one before, though both may read alike: drawn under its key, each starts anew. */
export function newKey(): number {
  last += 1;
  return last;
}
