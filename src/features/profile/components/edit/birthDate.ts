import { formatDate } from '@/core/utils/times';

/**
 * A birthday is the same day in every time zone, so it is kept as text, "1996-04-18". Only the date picker
 * needs a `Date`.
 */
export function toPickerDate(day: string | null): Date {
  if (!day) return new Date();
  const [year, month, date] = day.split('-').map(Number);
  return new Date(year, month - 1, date);
}

export const fromPickerDate = (date: Date) => formatDate(date, 'yyyy-MM-dd');

/** The backend may add a time without meaning. */
export const toDay = (dateOfBirth: string | null | undefined) => dateOfBirth?.slice(0, 10) ?? null;
