import { useEffect, useState } from 'react';
import { alertEmitter } from '@/core/utils/emitters';
import { newKey } from '@/core/utils/newKey';

/**
 * A key for what stays open when another screen comes to the front. The overlays of that screen are drawn then, and
 * would cover it if it were not drawn anew.
 */
export function useFrontKey(): number {
  const [key, setKey] = useState(0);
  useEffect(() => alertEmitter.on('closeQuestions', () => setKey(newKey())), []);
  return key;
}
