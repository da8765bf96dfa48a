/** What a mouse may move during a click. */
const SLACK = 8;

type Drag = { x: number; hasMoved: boolean; row?: { element: HTMLElement; isPaged: boolean; left: number } };
let drag: Drag | undefined;

/** Rows that a finger swipes sideways follow a pressed mouse: its wheel only goes up and down. */
export function followMouse(): void {
  window.addEventListener('pointerdown', ({ pointerType, target, clientX: x }) => {
    drag = undefined;
    if (pointerType !== 'mouse') return;
    const element = rowAround(target as Element | null);
    const isPaged = !!element && getComputedStyle(element).scrollSnapType !== 'none';
    drag = { x, hasMoved: false, row: element && { element, isPaged, left: element.scrollLeft } };
  });
  window.addEventListener('pointermove', ({ buttons, clientX }) => {
    if (!drag || buttons === 0) return;
    const way = drag.x - clientX;
    drag.hasMoved ||= Math.abs(way) > SLACK;
    if (!drag.hasMoved || !drag.row) return;
    drag.row.element.style.scrollSnapType = 'none';
    drag.row.element.scrollLeft = drag.row.left + way;
  });
  const moveRowAlone = (event: MouseEvent) => {
    if (drag?.hasMoved && drag.row) event.stopPropagation();
  };
  window.addEventListener('mousemove', moveRowAlone, { capture: true });
  window.addEventListener('pointerup', ({ clientX }) => {
    if (drag?.hasMoved && drag.row?.isPaged) settle(drag.row.element, drag.x - clientX);
  });
  // Neither a picture that is dragged away nor a press on what lies under the mouse at the end.
  const keepPicture = (event: Event) => {
    event.preventDefault();
    event.stopPropagation();
  };
  window.addEventListener('dragstart', keepPicture, { capture: true });
  const endDrag = (event: MouseEvent) => {
    if (drag?.hasMoved) event.stopPropagation();
    drag = undefined;
  };
  window.addEventListener('click', endDrag, { capture: true });
}

/**
 * A browser takes every movement of a finger for itself, also where nothing scrolls that way, and ends the app's own
 * swipe halfway. Sideways it may have only rows that scroll, which then move without the pages around them.
 */
export function keepSwipes(): void {
  let start: Touch | undefined;
  window.addEventListener('touchstart', ({ touches }) => {
    start = touches[0];
  });
  const keep = (event: TouchEvent) => {
    if (!start) return;
    const { clientX, clientY } = event.touches[0];
    const isSideways = Math.abs(clientX - start.clientX) > Math.abs(clientY - start.clientY);
    if (!isSideways) return;
    if (rowAround(event.target as Element)) event.stopPropagation();
    else if (event.cancelable) event.preventDefault();
  };
  window.addEventListener('touchmove', keep, { passive: false, capture: true });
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
