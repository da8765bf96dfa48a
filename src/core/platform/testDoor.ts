import type { SandboxHook } from './sandboxHook';

/** Only the browser build has it. */
export function openTestDoor(_door: Pick<SandboxHook, 'openScreen' | 'dispatch'>): void {}
