const handlers: (() => boolean)[] = [];

const pressBack = () => handlers.toReversed().some((handler) => handler());

/** Escape stands for the phone's back button. */
window.addEventListener('keyup', (event) => {
  if (event.key === 'Escape') pressBack();
});

/**
 * So does the browser's back button. The app keeps two history entries and stays on the second: Back leads to
 * the first, and the app either returns at once or, when no handler took the press, leaves the page.
 */
const IN_APP = 'in the app';

window.addEventListener('pageshow', () => {
  // The address does not follow the screens.
  if (history.state !== IN_APP) history.pushState(IN_APP, '', '/');
});

let isDroppingSteps = false;

/**
 * A frame that is gone leaves its steps in the browser's history: Back would go through them first, and nothing would
 * happen. Going to the first entry and forward again drops them.
 */
export function dropFrameSteps(): void {
  if (history.state !== IN_APP) return;
  isDroppingSteps = true;
  navigation.back();
}

window.addEventListener('popstate', () => {
  if (history.state === IN_APP) return;
  if (isDroppingSteps) {
    isDroppingSteps = false;
    history.forward();
    return;
  }
  const systemDialog = document.querySelector('dialog[open]');
  systemDialog?.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
  if (systemDialog || pressBack()) history.forward();
  else history.back();
});

export function onBackPress(handler: () => boolean): () => void {
  handlers.push(handler);
  return () => {
    const index = handlers.indexOf(handler);
    if (index >= 0) handlers.splice(index, 1);
  };
}
