const HOUR_MS = 60 * 60_000;

/** The earliest time for a visit: in an hour, at the next half or full hour. */
export function getMinimumBookingTime(now = new Date()): Date {
  const time = new Date(now.getTime() + HOUR_MS);
  const minutes = time.getMinutes();
  if (minutes > 0) time.setMinutes(minutes <= 30 ? 30 : 60, 0, 0);
  return time;
}

/**
 * The time that the picker proposes. In the first minute of an hour, the next full hour would be too early as soon as
 * it is confirmed.
 */
export function getProposedTime(now = new Date()): Date {
  const time = getMinimumBookingTime(now);
  if (now.getMinutes() === 0) time.setMinutes(30, 0, 0);
  return time;
}
