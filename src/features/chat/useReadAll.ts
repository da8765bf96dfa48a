import { useFocusEffect } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useSteady } from '@/core/utils/useSteady';

/** Marks all messages as read when a chat opens, and again when it closes, as more may have come. */
export function useReadAll(readAll: () => Promise<unknown>): void {
  const isDone = useRef(false);

  const readAtOpening = useSteady(() => {
    if (isDone.current) return;
    isDone.current = true;
    readAll().catch(() => {
      isDone.current = false;
    });
  });
  useFocusEffect(readAtOpening);

  const readAtClosing = useEffectEvent(() => {
    readAll().catch(() => {});
  });
  useEffect(() => () => readAtClosing(), []);
}
