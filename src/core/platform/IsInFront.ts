import { createContext } from 'react';

/** Whether nothing covers the surrounding screen, and no swipe has moved its page out of sight. */
export const IsInFront = createContext(true);
