import { hook } from './sandboxHook';

/** Tests reach a screen to which no other one leads yet. */
export function letTestsOpenScreens(open: (name: string, params?: object) => void): void {
  hook.openScreen = open;
}
