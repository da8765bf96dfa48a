import { notifyManager } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { failureText } from '@/core/api/failureText';
import { showError } from '@/core/utils/showError';
import { changeInTurn } from '@/features/restaurant/localOrderApi';
import type { OrderMenuLine } from '@/features/restaurant/types';
import { withQuantity } from '../../foodBasket';
import { NOT_SAVED } from './lineUpdates';

const PAUSE_MS = 500;

type Options = {
  orderId: number;
  /** Saves a line with its new quantity; 0 removes it. */
  send: (line: OrderMenuLine) => Promise<unknown>;
  /**
   * Reloads the lines after each save, and then drops the customer's changes: of failed ones they are told. Without it
   * they are kept, and failed ones are sent again with the next, or when the screen closes.
   */
  reload?: () => Promise<{ isSuccess: boolean }>;
};

type Change = { from: OrderMenuLine; next: OrderMenuLine };

/** When a line was reloaded, perhaps with a new price, the chosen quantity is applied to it. */
function applied(line: OrderMenuLine, change: Change | undefined): OrderMenuLine {
  if (!change) return line;
  return change.from === line ? change.next : withQuantity(line, change.next.quantity);
}

const tell = ({ reason }: PromiseRejectedResult) => showError(failureText(reason, NOT_SAVED));

/**
 * The lines with quantities that the customer is changing. They show at once, but are saved only when the
 * customer pauses or leaves the screen: each line once, with its last quantity.
 */
export function useLineChanges(stored: OrderMenuLine[], { orderId, send, reload }: Options) {
  const [changed, setChanged] = useState<Record<number, Change>>({});
  const [isPausing, setIsPausing] = useState(false);
  const [isSending, setIsSending] = useState(false);
  const unsent = useRef(new Map<number, OrderMenuLine>());
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  // Once a line was loaded with its new quantity, another screen may change it.
  const open = Object.entries(changed).filter(
    ([id, { from, next }]) =>
      !stored.some((line) => line.id === Number(id) && line !== from && line.quantity === next.quantity),
  );
  if (open.length < Object.keys(changed).length) setChanged(Object.fromEntries(open));

  function change(line: OrderMenuLine, quantity: number) {
    const next = withQuantity(line, quantity);
    const from = stored.find(({ id }) => id === line.id) ?? line;
    setChanged((others) => ({ ...others, [line.id]: { from, next } }));
    unsent.current.set(line.id, next);
    setIsPausing(true);
    clearTimeout(timer.current);
    timer.current = setTimeout(flush, PAUSE_MS);
  }

  /** Saves the changes that are waiting. Resolves with whether all of them were saved. */
  async function flush(): Promise<boolean> {
    clearTimeout(timer.current);
    setIsPausing(false);
    const { lines, failure } = await changeInTurn(orderId, sendAll);
    if (!lines.length) return true;
    if (reload && failure) tell(failure);
    // No longer in turn, since loading waits for the changes.
    if (reload) {
      const { isSuccess } = await reload();
      // Screens get the reloaded lines a moment later. Until then the old quantity would show again, and be said.
      await new Promise<void>((resolve) => notifyManager.schedule(resolve));
      if (isSuccess || failure) forget(lines);
    }
    setIsSending(false);
    return !failure;
  }

  async function sendAll() {
    const lines = [...unsent.current.values()];
    unsent.current.clear();
    if (lines.length > 0) setIsSending(true);
    const answers = await Promise.allSettled(lines.map(send));
    const failed = lines.filter((_, index) => answers[index].status === 'rejected');
    const kept = reload ? [] : failed;
    for (const line of kept) if (!unsent.current.has(line.id)) unsent.current.set(line.id, line);
    return { lines, failure: answers.find((answer) => answer.status === 'rejected') };
  }

  /** Keeps lines that have been changed again meanwhile. */
  function forget(lines: OrderMenuLine[]) {
    const ids = lines.map(({ id }) => id).filter((id) => !unsent.current.has(id));
    setChanged((all) => Object.fromEntries(Object.entries(all).filter(([id]) => !ids.includes(Number(id)))));
  }

  /** Nothing will show or send again what fails now. */
  const close = useEffectEvent(async () => {
    clearTimeout(timer.current);
    const { failure } = await changeInTurn(orderId, sendAll);
    if (failure) tell(failure);
  });
  useEffect(
    () => () => {
      close();
    },
    [],
  );

  return {
    lines: stored.map((line) => applied(line, changed[line.id])).filter(({ quantity }) => quantity > 0),
    change,
    flush,
    /** The customer may still be tapping. */
    isPausing,
    isSending,
    /** Drops the change of a line that was edited in another way. */
    release(line: OrderMenuLine) {
      unsent.current.delete(line.id);
      forget([line]);
    },
  };
}
