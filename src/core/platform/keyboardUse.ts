import { borderRadius, colors } from '@/core/config/theme';

/**
 * Shows keyboard users where they are, in the app's colours. Text fields show it by their border, and overlays take
 * the focus without being a place to go to. Of no weight, so that any style of a component wins.
 */
export function drawFocusRing(): void {
  const style = document.createElement('style');
  style.textContent = `
    :where(:focus-visible) { outline: 2px solid ${colors.primaryDark}; outline-offset: 2px; border-radius: ${borderRadius.md}px; }
    :where(input, textarea, [tabindex='-1']) { outline: none; }
  `;
  document.head.append(style);
}

/** The Tab key would pull a main tab that is out of sight into the window. */
export function skipHidden(): void {
  window.addEventListener('keydown', ({ key }) => {
    if (key !== 'Tab') return;
    const hidden = document.querySelectorAll<HTMLElement>('[aria-hidden="true"]:not([inert])');
    for (const element of hidden) element.inert = true;
    // The browser has moved the focus by then.
    setTimeout(() => {
      for (const element of hidden) element.inert = false;
    });
  });
}
