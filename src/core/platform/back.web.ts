const handlers: (() => boolean)[] = [];

const pressBack = () => handlers.toReversed().some((handler) => handler());

/** Escape stands for the phone's back button. */
window.addEventListener('keyup', (event) => {
  if (event.key === 'Escape') pressBack();
});

/**
 * So does the browser's own. The app stands on the second of two entries in the history: the button leads to the
 * first, from which the app returns at once, or leaves when nothing has taken the press.
 */
const IN_APP = 'in the app';

window.addEventListener('pageshow', () => {
  // The address bar shows no screen.
  if (history.state !== IN_APP) history.pushState(IN_APP, '', '/');
});

window.addEventListener('popstate', () => {
  if (history.state === IN_APP) return;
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
