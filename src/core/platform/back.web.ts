const handlers: (() => boolean)[] = [];

/** Escape stands for the phone's back button. An open modal takes the key before it gets here. */
window.addEventListener('keyup', (event) => {
  if (event.key === 'Escape') handlers.toReversed().some((handler) => handler());
});

export function onBackPress(handler: () => boolean): () => void {
  handlers.push(handler);
  return () => {
    const index = handlers.indexOf(handler);
    if (index >= 0) handlers.splice(index, 1);
  };
}
