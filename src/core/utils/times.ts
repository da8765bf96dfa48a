const DAYS = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'];
const MONTHS = [
  'January',
  'February',
  'March',
  'April',
  'May',
  'June',
  'July',
  'August',
  'September',
  'October',
  'November',
  'December',
];
const DAY_MS = 24 * 60 * 60 * 1000;

type Time = Date | string | number | null | undefined;

/**
 * "05 Mar 2026", or any pattern such as 'dd/MM/yy' or 'EEE, h:mm a'. Texts come from the backend and are
 * shown in UTC; a `Date` comes from a picker and is shown in the device's time.
 */
export function formatDate(value: Time, pattern = 'dd MMM yyyy'): string {
  const time = new Date(value ?? Number.NaN);
  if (Number.isNaN(time.getTime())) return '';
  if (value instanceof Date) time.setTime(time.getTime() - time.getTimezoneOffset() * 60_000);

  const month = MONTHS[time.getUTCMonth()];
  const day = DAYS[time.getUTCDay()];
  const hours = time.getUTCHours();
  const parts: Record<string, string | number> = {
    yyyy: time.getUTCFullYear(),
    yy: twoDigits(time.getUTCFullYear() % 100),
    MMMM: month,
    MMM: month.slice(0, 3),
    MM: twoDigits(time.getUTCMonth() + 1),
    dd: twoDigits(time.getUTCDate()),
    d: time.getUTCDate(),
    EEEE: day,
    EEE: day.slice(0, 3),
    hh: twoDigits(hours % 12 || 12),
    h: hours % 12 || 12,
    HH: twoDigits(hours),
    mm: twoDigits(time.getUTCMinutes()),
    ss: twoDigits(time.getUTCSeconds()),
    a: hours < 12 ? 'AM' : 'PM',
  };
  return pattern.replace(/([a-z])\1*/gi, (part) => String(parts[part] ?? part));
}

/** When the phone's clock shows a time that is written as "2026-12-21 11:30" or in ISO form. NaN for other texts. */
export function clockTime(text: string): number {
  const [, day, time] = /^([\d-]+)[T ](\d\d:\d\d)/.exec(text) ?? [];
  return Date.parse(`${day}T${time}`);
}

/** "13:30:00" becomes "1:30 PM". */
export function formatTime(time: string | null | undefined): string {
  if (!time) return '';
  const [hours, minutes] = time.split(':').map((part) => Number.parseInt(part, 10));
  return formatDate(new Date(2000, 0, 1, hours, minutes), 'h:mm a');
}

/** When a message was sent, in short form for lists. `startOfToday` comes from `useToday`. */
export function getSmartTimestamp(value: string | number | null | undefined, startOfToday: number): string {
  const start = new Date(startOfToday);
  const today = Date.UTC(start.getFullYear(), start.getMonth(), start.getDate()) / DAY_MS;
  const day = Math.floor(new Date(value ?? Number.NaN).getTime() / DAY_MS);
  if (day === today) return formatDate(value, 'h:mm a');
  if (day === today - 1) return 'Yesterday';
  if (weekOf(day) === weekOf(today)) return formatDate(value, 'EEEE');
  return formatDate(value, 'MMM dd, yyyy');
}

function twoDigits(number: number): string {
  return String(number).padStart(2, '0');
}

/** Weeks begin on Sunday. Day 0 (1 January 1970) was a Thursday, hence the 4. */
function weekOf(day: number): number {
  return Math.floor((day + 4) / 7);
}
