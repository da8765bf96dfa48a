import { useEffect, useState } from 'react';

const READING_MS = 700;

/**
 * Whether the customer has had time to see what just opened. Until then its buttons wait: a second tap on the button
 * that opened it must not pay.
 */
export function useIsReadable(): boolean {
  const [isReadable, setIsReadable] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsReadable(true), READING_MS);
    return () => clearTimeout(timer);
  }, []);
  return isReadable;
}
