import type { OrderMenuLine } from '@/features/restaurant/types';

/** False for a dish that has run out, or that the restaurant has taken off its menu. */
export const canBeOrdered = ({ menuisActive, remainingQuantity }: OrderMenuLine) =>
  menuisActive === 1 && remainingQuantity !== 0;

/**
 * How many of its dish a line may hold. All lines of a dish share its stock. Undefined without a limit, null when
 * the line can be ordered but must not grow.
 */
export function roomFor({ id, menuId, remainingQuantity }: OrderMenuLine, lines: OrderMenuLine[]) {
  if (typeof remainingQuantity !== 'number') return remainingQuantity;
  const others = lines.filter((line) => line.menuId === menuId && line.id !== id);
  return Math.max(0, remainingQuantity - countOf(others));
}

/** A line of a dish of which more was ordered than is left, with what is left for it. */
export type Shortage = { line: OrderMenuLine; quantity: number };

/** The first lines are served first. */
export function findShortages(lines: OrderMenuLine[]): Shortage[] {
  return lines
    .filter(canBeOrdered)
    .map((line, index, all) => ({ line, room: roomFor(line, all.slice(0, index)) ?? line.quantity }))
    .filter(({ line, room }) => line.quantity > room)
    .map(({ line, room }) => ({ line, quantity: room }));
}

const countOf = (lines: OrderMenuLine[]) => lines.reduce((sum, { quantity }) => sum + quantity, 0);
