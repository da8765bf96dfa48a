/**
 * A stack takes the screens beneath the front one out of the page, where a list has no size and so forgets how far it
 * was scrolled. They are hidden in their place instead.
 */
export function keepCoveredScreens(): void {
  const style = document.createElement('style');
  style.textContent = `
    [aria-hidden='true'][style*='display: none'] { display: flex !important; visibility: hidden; content-visibility: hidden; }
  `;
  document.head.append(style);
}
