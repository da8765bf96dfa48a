const LONGEST_MS = 10_000;

/** `fetch` for the map services. Their answers are a help that nobody should wait for long. */
export function lookUp(url: string, headers?: Record<string, string>): Promise<Response> {
  const limit = new AbortController();
  setTimeout(() => limit.abort(), LONGEST_MS);
  return fetch(url, { headers, signal: limit.signal });
}
