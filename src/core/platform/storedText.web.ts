import { keyValue } from './keyValue';

/** The browser build keeps the secrets with everything else, where tests seed and read them. */
export const storedText = keyValue;
