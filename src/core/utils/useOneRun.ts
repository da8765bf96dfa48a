import { useRef, useState } from 'react';

/** Runs one task at a time and ignores calls while it runs, such as from a double tap. */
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
