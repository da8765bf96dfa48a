import { Animated } from 'react-native';

/** How many pixels a mouse may move during a click. */
const SLACK = 8;

type Drag = { x: number; hasMoved: boolean; row?: { element: HTMLElement; isPaged: boolean; left: number } };
let drag: Drag | undefined;

/** Lets the mouse drag rows that scroll sideways, as a finger does. */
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
  // Keeps the browser from dragging pictures, and the end of a drag from counting as a click.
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
 * Browsers handle touch moves themselves, even where nothing scrolls, and so cancel the app's own swipes.
 * This leaves them only rows that scroll sideways, without moving the pages around.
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

/**
 * The browser's pager marks the new page when its spring has come to rest. By default that is half a second after
 * the page has arrived. Nothing else uses these springs.
 */
export function endSwipesAtOnce(): void {
  const { spring } = Animated;
  const atOnce: typeof spring = (value, config) =>
    spring(value, { restDisplacementThreshold: 1, restSpeedThreshold: 50, ...config });
  Object.assign(Animated, { spring: atOnce });
}

function rowAround(element: Element | null): HTMLElement | undefined {
  for (let parent = element; parent instanceof HTMLElement; parent = parent.parentElement) {
    const scrolls = ['auto', 'scroll'].includes(getComputedStyle(parent).overflowX);
    if (scrolls && parent.scrollWidth > parent.clientWidth) return parent;
  }
  return undefined;
}

/** Lets a row of pages rest on the page towards which it was dragged. */
function settle(row: HTMLElement, way: number): void {
  const page = row.scrollLeft / row.clientWidth;
  // The toolkit replaces `scrollTo` with its own version.
  row.scroll({
    left: (way > 0 ? Math.ceil(page) : Math.floor(page)) * row.clientWidth,
    behavior: 'smooth',
  });
  setTimeout(() => row.style.removeProperty('scroll-snap-type'), 600);
}
