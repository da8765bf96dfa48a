/**
 * Browsers scroll a clipped view to bring a focused element into sight, which leaves the main tabs half way
 * between two pages. This undoes it.
 */
export function keepPagesStill(): void {
  const holdStill = ({ target }: Event) => {
    if (!(target instanceof HTMLElement) || target.scrollLeft === 0) return;
    if (getComputedStyle(target).overflowX === 'hidden') target.scrollLeft = 0;
  };
  window.addEventListener('scroll', holdStill, { capture: true });
}
