import { Shared } from './Shared';

/** Browsers don't tell of their keyboard, so a text field with the focus counts. */
export const isTyping = new Shared(false);

for (const change of ['focusin', 'focusout']) {
  document.addEventListener(change, () => {
    isTyping.set(document.activeElement?.matches('textarea, input:not([type="checkbox"])') ?? false);
  });
}
