/**
 * Object names lead here to base names of `.webp` assets.
 */
export const codePoints = {};
