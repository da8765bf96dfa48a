export type DayKind = 'START_DATE' | 'END_DATE';

/** Drops the time of day, in the device's time. */
function startOfDay(date: Date): Date {
  return new Date(date.getFullYear(), date.getMonth(), date.getDate());
}

export function isSameDay(one: Date | null, other: Date | null): boolean {
  return !!one && !!other && startOfDay(one).getTime() === startOfDay(other).getTime();
}

export function isBetween(day: Date, first: Date | null | undefined, last: Date | null | undefined): boolean {
  return (!first || startOfDay(day) >= startOfDay(first)) && (!last || startOfDay(day) <= startOfDay(last));
}

/** Whether a tap on the day sets the start or the end of the range. */
export function getDayKind(day: Date, start: Date | null, end: Date | null): DayKind {
  return start && !end && isBetween(day, start, null) ? 'END_DATE' : 'START_DATE';
}

/** All weeks of a month, with the days around it that fill the first and last one. */
export function getWeeks(month: Date): Date[][] {
  const year = month.getFullYear();
  const first = new Date(year, month.getMonth(), 1);
  const length = new Date(year, month.getMonth() + 1, 0).getDate();
  const weeks = Math.ceil((first.getDay() + length) / 7);
  return Array.from({ length: weeks }, (_, week) =>
    Array.from(
      { length: 7 },
      (_, day) => new Date(year, month.getMonth(), 1 - first.getDay() + week * 7 + day),
    ),
  );
}
