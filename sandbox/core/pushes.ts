type Push = { userId: number; data: Record<string, string> };

const pushes: Push[] = [];

/** Keeps the push message that would go out. Its values arrive as text on a phone. */
export function push(userId: number, data: { type: string } & Record<string, unknown>): void {
  const texts = Object.entries(data).map(([name, value]) => [name, String(value)]);
  pushes.push({ userId, data: Object.fromEntries(texts) });
}

export function pushesTo(userId: number): Push['data'][] {
  return pushes.filter((one) => one.userId === userId).map(({ data }) => data);
}
