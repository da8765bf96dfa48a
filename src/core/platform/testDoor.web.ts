import { hook } from './sandboxHook';

/** Lets browser tests open screens that no button leads to yet. */
export function letTestsOpenScreens(open: (name: string, params?: object) => void): void {
  hook.openScreen = open;
}
