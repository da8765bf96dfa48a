import { ActivityModal } from '@/core/ui/ActivityModal';

/** Shown above Home while a purchase is being finished there. */
export function HomeLoader() {
  return <ActivityModal isVisible canLeave />;
}
