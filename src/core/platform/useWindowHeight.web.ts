import { useSyncExternalStore } from 'react';

function follow(change: () => void): () => void {
  window.addEventListener('resize', change);
  return () => window.removeEventListener('resize', change);
}

/** The phones' package measures a browser's window only once. */
export const useWindowHeight = (): number => useSyncExternalStore(follow, () => window.innerHeight);
