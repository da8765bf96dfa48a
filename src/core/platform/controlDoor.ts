import { DEV, DEV_URL, PROD_URL } from '@/core/config/settings';

/** In the browser build, the sandbox backend plays Google, Apple and the payment provider. */
export async function askControlDoor<Reply>(call: string, body: Record<string, string>): Promise<Reply> {
  const response = await fetch(`${DEV ? DEV_URL : PROD_URL}/__sandbox/${call}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
  });
  if (!response.ok) throw new Error(`The sandbox refused "${call}" with status ${response.status}`);
  return response.json();
}
