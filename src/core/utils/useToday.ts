import { useEffect, useState } from 'react';
import { everyMinute } from './everyMinute';

const startOfDay = () => new Date().setHours(0, 0, 0, 0);

/** When the day began, also on a screen that stays open overnight. */
export function useToday(): number {
  const [today, setToday] = useState(startOfDay);
  useEffect(() => everyMinute(() => setToday(startOfDay())), []);
  return today;
}
