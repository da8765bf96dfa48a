import { hook } from './sandboxHook';

/** From an address such as `/?open=MarketplaceBottom`. Read at once, because the app clears the address bar. */
const firstScreen = new URLSearchParams(window.location.search).get('open');

/** For browser tests, and for screens that no button leads to. */
export function letTestsOpenScreens(open: (name: string, params?: object) => void): void {
  hook.openScreen = open;
  if (firstScreen) open(firstScreen);
}
