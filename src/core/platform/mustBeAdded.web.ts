export const mustBeAdded = true;
