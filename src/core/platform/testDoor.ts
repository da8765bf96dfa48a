/** Only the browser build has it. */
export function letTestsOpenScreens(_open: (name: string, params?: object) => void): void {}
