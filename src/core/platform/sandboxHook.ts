import type { PlatformVariant } from '@/core/config/platformVariant';
import type { AppStateName, Identity, NetworkState, PermissionAnswer, PermissionName } from './types';

/**
 * `window.__sandbox`: the phone that the browser build plays. Tests set its answers, before the page loads or
 * later, and read what the app asked it to do. Language, position, connection and chosen files are set in the
 * browser itself.
 */
export type SandboxHook = {
  /** Read only when the page loads; the first two by `platformVariant`. */
  variant: PlatformVariant;
  systemVersion: number;
  /** Data of the notification that started the app. */
  initialPush: Record<string, string> | null;

  storageFails: boolean;
  /** Whether the internet can be reached through the connection. */
  reachable: boolean | null;
  /** Permissions left out are granted. */
  permissions: Partial<Record<PermissionName, PermissionAnswer>>;
  /** What 'denied' becomes after a request; 'granted' when left out. */
  onRequest: Partial<Record<PermissionName, PermissionAnswer>>;
  locationService: 'on' | 'off';
  /** Set to 'ERR02' when the prompt for the location service cannot be shown. */
  locationPromptError: string | null;
  /** Reports neither a position nor an error, to test time-outs. */
  positionSilent: boolean;
  pushToken: string | null;
  accounts: Record<'google' | 'apple', Omit<Identity, 'token'>[]>;
  /** Starts of addresses that no app can open, such as 'whatsapp:'. */
  cannotOpen: string[];
  reviewError: string | null;
  cardSheetError: string | null;
  platformPay: boolean | 'fails';
  pageFails: boolean;
  saveFails: boolean;

  calls: { name: string; args: unknown[] }[];

  /** For states that the browser cannot produce. Each function is set by the module that it controls. */
  setNetwork(state: NetworkState): void;
  setAppState(state: AppStateName): void;
  /** A push message, tapped or while the app is open. */
  openPush(data: Record<string, string>): void;
  receivePush(data: Record<string, string>): void;
  /** Opens any screen of the root stack, once the app has started. */
  openScreen(name: string, params?: object): void;
  /** Changes the store. */
  dispatch(action: { type: string }): void;
};

const defaults: SandboxHook = {
  variant: 'android',
  systemVersion: 34,
  initialPush: null,
  storageFails: false,
  reachable: true,
  permissions: {},
  onRequest: {},
  locationService: 'on',
  locationPromptError: null,
  positionSilent: false,
  pushToken: 'sandbox-token',
  accounts: {
    google: [{ id: 'google-aina', email: 'aina.google@example.com', name: 'Aina' }],
    apple: [{ id: 'apple-aina', email: null, name: null }],
  },
  cannotOpen: [],
  reviewError: null,
  cardSheetError: null,
  platformPay: true,
  pageFails: false,
  saveFails: false,
  calls: [],
  setNetwork: () => {},
  setAppState: () => {},
  openPush: () => {},
  receivePush: () => {},
  openScreen: () => {},
  dispatch: () => {},
};

const global = globalThis as { __sandbox?: Partial<SandboxHook> };

/** Keeps the object that a test made before the page loaded, because the test holds on to it. */
export const hook: SandboxHook = Object.assign(global.__sandbox ?? {}, { ...defaults, ...global.__sandbox });
global.__sandbox = hook;

export function record(name: string, ...args: unknown[]): void {
  hook.calls.push({ name, args });
}
