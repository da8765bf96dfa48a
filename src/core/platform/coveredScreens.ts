/**
 * Screens below the front one are normally removed from layout, and their lists forget how far they were
 * scrolled. This hides them in place instead.
 */
export function keepCoveredScreens(): void {
  const style = document.createElement('style');
  style.textContent = `
    [aria-hidden='true'][style*='display: none'] { display: flex !important; visibility: hidden; content-visibility: hidden; }
  `;
  document.head.append(style);
}
