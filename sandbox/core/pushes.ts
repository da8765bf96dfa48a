type Push = { userId: number; data: Record<string, string> };

const pushes: Push[] = [];

/** Keeps push messages for tests. On phones their values arrive as text. */
export function push(userId: number, data: { type: string } & Record<string, unknown>): void {
  const texts = Object.entries(data).map(([name, value]) => [name, String(value)]);
  pushes.push({ userId, data: Object.fromEntries(texts) });
}

export function pushesTo(userId: number): Push['data'][] {
  return pushes.filter((one) => one.userId === userId).map(({ data }) => data);
}
