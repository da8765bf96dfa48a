export type PlatformVariant = 'android' | 'ios';

type Phone = { variant?: PlatformVariant; systemVersion?: number };

/** The browser build acts as an Android phone, unless a test sets `variant` before the page loads. */
const phone: Phone = (globalThis as { __sandbox?: Phone }).__sandbox ?? {};

export const platformVariant: PlatformVariant = phone.variant ?? 'android';
export const systemVersion: number = phone.systemVersion ?? 34;
