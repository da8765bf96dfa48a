import { useRef, useState } from 'react';

/** Runs one piece of work at a time. What is started meanwhile, such as by a double tap, is dropped. */
export function useOneRun() {
  const running = useRef(false);
  const [isRunning, setIsRunning] = useState(false);

  async function run(work: () => Promise<unknown>): Promise<void> {
    if (running.current) return;
    running.current = true;
    setIsRunning(true);
    await work().finally(() => {
      running.current = false;
      setIsRunning(false);
    });
  }

  return { isRunning, run };
}
