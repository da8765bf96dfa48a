/** Addresses from messages, orders and forms must not start other apps or run scripts. */
export function isWebLink(url: string): boolean {
  return /^https?:\/\//i.test(url);
}
