const DAYS = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'];
const MONTHS = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];
const DAY_MS = 24 * 60 * 60 * 1000;

/** "13:30:00" becomes "1:30 PM". */
export function formatTime(time: string | null | undefined): string {
  if (!time) return '';
  const [hours, minutes] = time.split(':').map((part) => Number.parseInt(part, 10));
  return clock(hours, minutes);
}

/** "05 Mar 2026", as it reads in UTC. */
export function formatDate(value: string | null | undefined): string {
  const time = new Date(value ?? Number.NaN);
  if (Number.isNaN(time.getTime())) return '';
  return `${twoDigits(time.getUTCDate())} ${MONTHS[time.getUTCMonth()]} ${time.getUTCFullYear()}`;
}

/**
 * When a message came, short enough for a list. Times of the backend are shown as they read in UTC, while
 * "today" is the day of the device.
 */
export function getSmartTimestamp(value: string | number | null | undefined): string {
  const time = new Date(value ?? Number.NaN);
  if (Number.isNaN(time.getTime())) return '';

  const now = new Date();
  const today = Date.UTC(now.getFullYear(), now.getMonth(), now.getDate()) / DAY_MS;
  const day = Math.floor(time.getTime() / DAY_MS);
  if (day === today) return clock(time.getUTCHours(), time.getUTCMinutes());
  if (day === today - 1) return 'Yesterday';
  if (weekOf(day) === weekOf(today)) return DAYS[time.getUTCDay()];
  return `${MONTHS[time.getUTCMonth()]} ${twoDigits(time.getUTCDate())}, ${time.getUTCFullYear()}`;
}

function clock(hours: number, minutes: number): string {
  return `${hours % 12 || 12}:${twoDigits(minutes)} ${hours >= 12 ? 'PM' : 'AM'}`;
}

function twoDigits(number: number): string {
  return String(number).padStart(2, '0');
}

/** Weeks begin on Sunday; the first day that is counted was a Thursday. */
function weekOf(day: number): number {
  return Math.floor((day + 4) / 7);
}
