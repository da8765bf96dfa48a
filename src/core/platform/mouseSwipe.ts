const SLACK = 6;

type Swipe = { row: HTMLElement; isPaged: boolean; x: number; scrollLeft: number; hasMoved: boolean };
let swipe: Swipe | undefined;

/** Rows that a finger swipes sideways follow a pressed mouse: its wheel only goes up and down. */
export function followMouse(): void {
  window.addEventListener('pointerdown', ({ pointerType, target, clientX: x }) => {
    const row = pointerType === 'mouse' && rowAround(target as Element | null);
    swipe = undefined;
    if (!row) return;
    const isPaged = getComputedStyle(row).scrollSnapType !== 'none';
    swipe = { row, isPaged, x, scrollLeft: row.scrollLeft, hasMoved: false };
  });
  window.addEventListener('pointermove', ({ buttons, clientX }) => {
    if (!swipe || buttons === 0) return;
    const way = swipe.x - clientX;
    swipe.hasMoved ||= Math.abs(way) > SLACK;
    if (!swipe.hasMoved) return;
    swipe.row.style.scrollSnapType = 'none';
    swipe.row.scrollLeft = swipe.scrollLeft + way;
  });
  window.addEventListener('pointerup', ({ clientX }) => {
    if (swipe?.hasMoved && swipe.isPaged) settle(swipe.row, swipe.x - clientX);
  });
  // Neither a picture that is dragged away nor a press on what lies under the mouse at the end.
  window.addEventListener('dragstart', (event) => swipe && event.preventDefault());
  const endSwipe = (event: MouseEvent) => {
    if (swipe?.hasMoved) event.stopPropagation();
    swipe = undefined;
  };
  window.addEventListener('click', endSwipe, { capture: true });
}

function rowAround(element: Element | null): HTMLElement | undefined {
  for (let parent = element; parent instanceof HTMLElement; parent = parent.parentElement) {
    const scrolls = ['auto', 'scroll'].includes(getComputedStyle(parent).overflowX);
    if (scrolls && parent.scrollWidth > parent.clientWidth) return parent;
  }
  return undefined;
}

/** A row of pages comes to rest on the page towards which it was pulled. */
function settle(row: HTMLElement, way: number): void {
  const page = row.scrollLeft / row.clientWidth;
  // `scrollTo` is taken by the toolkit, with other options.
  row.scroll({
    left: (way > 0 ? Math.ceil(page) : Math.floor(page)) * row.clientWidth,
    behavior: 'smooth',
  });
  setTimeout(() => row.style.removeProperty('scroll-snap-type'), 600);
}
