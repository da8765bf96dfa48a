import { keyValue } from './keyValue';

/** The browser build stores secrets like everything else, so that tests can write and read them. */
export const storedText = keyValue;
