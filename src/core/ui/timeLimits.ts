export type TimeLimits = { minimumDate?: Date; maximumDate?: Date; minuteStep?: number };

/** The time closest to the wished one that is within the limits and on a step of the minutes. */
export function fitTime(wished: Date, { minimumDate, maximumDate, minuteStep = 1 }: TimeLimits): Date {
  const time = new Date(minimumDate && wished < minimumDate ? minimumDate : wished);
  const past = time.getMinutes() % minuteStep;
  if (past > 0) time.setMinutes(time.getMinutes() - past + minuteStep, 0, 0);
  return maximumDate && time > maximumDate ? new Date(maximumDate) : time;
}

/** Whether any moment of this hour or minute can be picked. */
export function isOpen(
  from: Date,
  length: 'hour' | 'minute',
  { minimumDate, maximumDate }: TimeLimits,
): boolean {
  const end = from.getTime() + (length === 'hour' ? 60 : 1) * 60 * 1000;
  return (!minimumDate || end > minimumDate.getTime()) && (!maximumDate || from <= maximumDate);
}
