/** Phones have all code from the start. */
export function loadSharedCode(): void {}
