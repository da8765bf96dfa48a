let last = 0;

/** A React key for messages: two with the same text are still drawn as two. */
export function newKey(): number {
  last += 1;
  return last;
}
