const DAY_MS = 24 * 60 * 60_000;

/** A date relative to the start of the sandbox: `daysFromNow(-3, '18:30')`. */
export function daysFromNow(days: number, time?: string): string {
  const date = new Date(Date.now() + days * DAY_MS).toISOString();
  return time ? `${date.slice(0, 11)}${time}:00.000Z` : date;
}

type Dated = { dateAdded: string; id: number };

/** For `sort`. */
export const newestFirst = (one: Dated, other: Dated) =>
  other.dateAdded.localeCompare(one.dateAdded) || other.id - one.id;

const FORMAT = new Intl.DateTimeFormat('en-US', { timeZone: 'UTC', dateStyle: 'medium', timeStyle: 'short' });

/** "Jan 12, 2027, 6:30 PM", in UTC, for fields that are ready to show. */
export function readyDate(date: string): string {
  return FORMAT.format(new Date(date));
}
