/**
 * In a window wider than a phone, the app is a centred column. This must run first, because the toolkit
 * measures the window as soon as it is imported.
 */
const PHONE_WIDTH = 430;

// Without this, the browser would take swipes for "go back" or "reload".
document.documentElement.style.overscrollBehavior = 'none';

if (window.innerWidth > PHONE_WIDTH) {
  Object.assign(document.body.style, {
    position: 'relative',
    width: `${PHONE_WIDTH}px`,
    margin: '0 auto',
    overflow: 'hidden',
    // Keeps everything with `position: fixed` (modals, sheets, toasts) inside the column.
    contain: 'layout',
    boxShadow: '0 0 32px rgb(0 0 0 / 15%)',
  });
  reportWidth(PHONE_WIDTH);
}

function reportWidth(width: number): void {
  const viewport = window.visualViewport;
  if (!viewport) return;
  const column = new Proxy(viewport, {
    get(target, name) {
      if (name === 'width') return width;
      const value = Reflect.get(target, name, target);
      return typeof value === 'function' ? value.bind(target) : value;
    },
  });
  Object.defineProperty(window, 'visualViewport', { value: column, configurable: true });
}

export {};
