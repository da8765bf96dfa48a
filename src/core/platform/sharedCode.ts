/** Phones have all code at once. */
export function loadSharedCode(): void {}
