/** Links from messages, orders and forms must not open other apps or run scripts. */
export function isWebLink(url: string): boolean {
  return /^https?:\/\//i.test(url);
}
