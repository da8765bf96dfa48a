import { useSyncExternalStore } from 'react';
import type { Shared } from '@/core/platform/Shared';

/** Id of the collection point that is chosen, or null. */
export type WarehouseChoice = Shared<number | null>;

/** A choice draws only the two collection points again that change, not all of them. */
export const useIsChosen = (choice: WarehouseChoice, id: number): boolean =>
  useSyncExternalStore(choice.subscribe, () => choice.get() === id);
