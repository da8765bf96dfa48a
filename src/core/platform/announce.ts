/** Nothing to do: on Android and in browsers, screen readers speak what changes in a view with `aria-live`. */
export function announce(_text: string): void {}
