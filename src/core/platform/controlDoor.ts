import { DEV, DEV_URL, PROD_URL } from '@/core/config/settings';

/** What Google, Apple and the payment provider would do, the sandbox backend does for the browser build. */
export async function askControlDoor<Reply>(call: string, body: Record<string, string>): Promise<Reply> {
  const response = await fetch(`${DEV ? DEV_URL : PROD_URL}/__sandbox/${call}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
  });
  if (!response.ok) throw new Error(`The sandbox refused "${call}" with status ${response.status}`);
  return response.json();
}
