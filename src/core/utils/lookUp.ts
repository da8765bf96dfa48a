const LONGEST_MS = 10_000;

/** Asks one of the map services. Their answers are a help that nobody should wait for long. */
export async function lookUp<Reply>(url: string, headers?: Record<string, string>): Promise<Reply> {
  const limit = new AbortController();
  const timer = setTimeout(() => limit.abort(), LONGEST_MS);
  try {
    const reply = await fetch(url, { headers, signal: limit.signal });
    if (!reply.ok) throw new Error(`The map service answers ${reply.status}.`);
    return await reply.json();
  } finally {
    clearTimeout(timer);
  }
}
