/** Phones have no such door. */
export function letTestsOpenScreens(_open: (name: string, params?: object) => void): void {}
