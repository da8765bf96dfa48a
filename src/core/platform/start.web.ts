import type { ComponentType } from 'react';
import { colors } from '@/core/config/theme';
import { drawFocusRing } from './focusRing';
import { followMouse } from './mouseSwipe';
import { record } from './sandboxHook';

followMouse();
drawFocusRing();

let splash: HTMLElement | null = null;

/** A white layer over the app, as on a phone: nothing shows before the app knows where it starts. */
export function holdSplash(): void {
  record('holdSplash');
  if (splash) return;
  splash = document.createElement('div');
  splash.dataset.testid = 'splash';
  Object.assign(splash.style, { position: 'fixed', inset: '0', zIndex: '10000', background: colors.white });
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

export function withUpdates<Props extends object>(Root: ComponentType<Props>): ComponentType<Props> {
  return Root;
}
