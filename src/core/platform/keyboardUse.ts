import { borderRadius, colors } from '@/core/config/theme';

/**
 * Outlines the focused element for keyboard users. Text fields show focus by their border, and overlays are
 * no stop of their own. Tabs fill their bar, which would cut an outline off. `:where` has no weight, so any
 * component's style wins.
 */
export function drawFocusRing(): void {
  const style = document.createElement('style');
  style.textContent = `
    :where(:focus-visible) { outline: 2px solid ${colors.primaryDark}; outline-offset: 2px; border-radius: ${borderRadius.md}px; }
    :where(input, textarea, [tabindex='-1']) { outline: none; }
    :where([role='tab']) { outline-offset: -2px; }
  `;
  document.head.append(style);
}

/** In browsers, the toolkit lets the space bar press only buttons. */
export function chooseWithSpace(): void {
  const choices = 'radio checkbox switch tab'.split(' ').map((role) => `[role='${role}']:not(input)`);
  window.addEventListener('keydown', (event) => {
    const { key, target, repeat } = event;
    if (key !== ' ' || !(target instanceof HTMLElement) || !target.matches(choices.join())) return;
    // Otherwise the page would scroll.
    event.preventDefault();
    if (!repeat) target.click();
  });
}

/** Without this, the Tab key would scroll a hidden main tab into view. */
export function skipHidden(): void {
  window.addEventListener('keydown', ({ key }) => {
    if (key !== 'Tab') return;
    const hidden = document.querySelectorAll<HTMLElement>('[aria-hidden="true"]:not([inert])');
    for (const element of hidden) element.inert = true;
    // By then the focus has moved.
    setTimeout(() => {
      for (const element of hidden) element.inert = false;
    });
  });
}
