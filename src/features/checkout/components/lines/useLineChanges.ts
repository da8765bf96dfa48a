import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { OrderMenuLine } from '@/features/restaurant/types';
import { withQuantity } from '../../foodBasket';

const PAUSE_MS = 500;

type Options = {
  /** Stores a line with its new quantity; 0 removes it. */
  send: (line: OrderMenuLine) => Promise<unknown>;
  /**
   * Brings what the backend holds after each sending; it then replaces what the customer has changed. Without it the
   * changes stay, and what could not be sent goes along with the next ones.
   */
  reload?: () => Promise<unknown>;
};

type Change = { from: OrderMenuLine; next: OrderMenuLine };

/** A line that has come anew, perhaps at another price, keeps the quantity that the customer has chosen. */
function applied(line: OrderMenuLine, change: Change | undefined): OrderMenuLine {
  if (!change) return line;
  return change.from === line ? change.next : withQuantity(line, change.next.quantity);
}

/**
 * Lines with the quantities that the customer is choosing. They show at once, and are sent when the taps have paused
 * or the screen closes: every line once, with its last quantity.
 */
export function useLineChanges(stored: OrderMenuLine[], { send, reload }: Options) {
  const [changed, setChanged] = useState<Record<number, Change>>({});
  const [isPausing, setIsPausing] = useState(false);
  const [isSending, setIsSending] = useState(false);
  const unsent = useRef(new Map<number, OrderMenuLine>());
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const sending = useRef(Promise.resolve(true));

  function change(line: OrderMenuLine, quantity: number) {
    const next = withQuantity(line, quantity);
    const from = stored.find(({ id }) => id === line.id) ?? line;
    setChanged((others) => ({ ...others, [line.id]: { from, next } }));
    unsent.current.set(line.id, next);
    setIsPausing(true);
    clearTimeout(timer.current);
    timer.current = setTimeout(flush, PAUSE_MS);
  }

  /** Sends what waits, after what is on its way. Tells whether all of it has arrived. */
  function flush(): Promise<boolean> {
    clearTimeout(timer.current);
    setIsPausing(false);
    sending.current = sending.current.then(sendAll);
    return sending.current;
  }

  async function sendAll(): Promise<boolean> {
    const lines = [...unsent.current.values()];
    if (!lines.length) return true;
    unsent.current.clear();
    setIsSending(true);
    const answers = await Promise.allSettled(lines.map(send));
    const failed = lines.filter((_, index) => answers[index].status === 'rejected');
    if (reload) {
      await reload();
      forget(lines);
    } else {
      for (const line of failed) if (!unsent.current.has(line.id)) unsent.current.set(line.id, line);
    }
    setIsSending(false);
    return failed.length === 0;
  }

  /** What has been changed again meanwhile stays. */
  function forget(lines: OrderMenuLine[]) {
    const ids = lines.map(({ id }) => id).filter((id) => !unsent.current.has(id));
    setChanged((all) => Object.fromEntries(Object.entries(all).filter(([id]) => !ids.includes(Number(id)))));
  }

  const close = useEffectEvent(flush);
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
    /** Taps may still follow. */
    isPausing,
    isSending,
    /** For a line that has been changed in another way. */
    release(line: OrderMenuLine) {
      unsent.current.delete(line.id);
      forget([line]);
    },
  };
}
