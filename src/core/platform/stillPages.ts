/**
 * What a view cuts off stays out of sight, as on a phone. A browser would scroll there to bring something into view,
 * and leave the pages of the tabs standing half way.
 */
export function keepPagesStill(): void {
  const holdStill = ({ target }: Event) => {
    if (!(target instanceof HTMLElement) || target.scrollLeft === 0) return;
    if (getComputedStyle(target).overflowX === 'hidden') target.scrollLeft = 0;
  };
  window.addEventListener('scroll', holdStill, { capture: true });
}
