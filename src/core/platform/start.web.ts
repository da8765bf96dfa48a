import type { ComponentType } from 'react';
import logo from '@/assets/app/splash.png';
import { colors } from '@/core/config/theme';
import { keepCoveredScreens } from './coveredScreens';
import { chooseWithSpace, drawFocusRing, skipHidden } from './keyboardUse';
import { record } from './sandboxHook';
import { keepPagesStill } from './stillPages';
import { endSwipesAtOnce, followMouse, keepSwipes } from './swipes';

followMouse();
keepSwipes();
endSwipesAtOnce();
drawFocusRing();
skipHidden();
chooseWithSpace();
keepCoveredScreens();
keepPagesStill();

let splash: HTMLElement | null = null;

/** Shows the logo, as a phone does, until the app knows its first screen. */
export function holdSplash(): void {
  record('holdSplash');
  if (splash) return;
  splash = document.createElement('div');
  splash.dataset.testid = 'splash';
  const background = `${colors.white} url("${logo}") center / 200px no-repeat`;
  Object.assign(splash.style, { position: 'fixed', inset: '0', zIndex: '10000', background });
  document.body.append(splash);
}

export function hideSplash(): void {
  record('hideSplash');
  splash?.remove();
  splash = null;
}

export function keepAwake(on: boolean): void {
  record('keepAwake', on);
}

/** Nothing to do: browsers go on by themselves. */
export function outliveErrors(_report: (error: Error) => void): void {}

export function withUpdates<Props extends object>(Root: ComponentType<Props>): ComponentType<Props> {
  return Root;
}
