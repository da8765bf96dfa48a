import { useEffect, useState } from 'react';

const READING_MS = 700;

/**
 * Whether the customer has had time to see what just opened, and the newest `total` on it. Until then its buttons
 * wait: a second tap on the button that opened it must not pay.
 */
export function useIsReadable(total?: number): boolean {
  const [seen, setSeen] = useState<{ total?: number } | null>(null);
  useEffect(() => {
    const timer = setTimeout(() => setSeen({ total }), READING_MS);
    return () => clearTimeout(timer);
  }, [total]);
  return seen !== null && seen.total === total;
}
