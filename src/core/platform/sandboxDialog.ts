import { colors } from '@/core/config/theme';

const dialogStyle = {
  width: '300px',
  boxSizing: 'border-box',
  padding: '24px',
  border: 'none',
  borderRadius: '20px',
  background: colors.white,
  color: colors.textMain,
  font: '15px/1.45 system-ui, sans-serif',
  boxShadow: `0 12px 40px ${colors.black}40`,
};

const buttonStyle = {
  padding: '10px 12px',
  border: 'none',
  borderRadius: '10px',
  background: 'transparent',
  color: colors.primary,
  font: '600 15px system-ui, sans-serif',
  cursor: 'pointer',
};

/**
 * Stands in for the phone's system dialogs, above everything else. Resolves with the pressed button. The
 * Escape key presses `options.escape`, or does nothing without it.
 */
export function sandboxDialog<Button extends string>(
  title: string,
  text: string,
  buttons: readonly Button[],
  options: { escape?: Button } = {},
): Promise<Button> {
  return new Promise((resolve) => {
    const dialog = document.createElement('dialog');
    const press = (button: Button) => {
      dialog.remove();
      resolve(button);
    };

    const heading = element('h2', title, { margin: '0 0 8px', font: '700 18px system-ui, sans-serif' });
    const body = element('p', text, { margin: '0 0 16px', whiteSpace: 'pre-wrap', overflowWrap: 'anywhere' });
    const row = element('div', '', { display: 'flex', flexWrap: 'wrap', justifyContent: 'flex-end' });
    for (const button of buttons) {
      const node = element('button', button, buttonStyle);
      node.addEventListener('click', () => press(button));
      row.append(node);
    }

    Object.assign(dialog.style, dialogStyle);
    dialog.setAttribute('aria-label', title);
    // Keeps the focus in the dialog after a click beside its buttons, so that the key events below arrive
    // here.
    dialog.tabIndex = -1;
    dialog.append(heading, body, row);

    // The browser would close the dialog on keydown, and the keyup would then close the app's modal below.
    dialog.addEventListener('keydown', (event) => {
      if (event.key === 'Escape') event.preventDefault();
    });
    dialog.addEventListener('keyup', (event) => {
      event.stopPropagation();
      if (event.key === 'Escape' && options.escape) press(options.escape);
    });

    document.body.append(dialog);
    dialog.showModal();
  });
}

function element<Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  text: string,
  style: Partial<CSSStyleDeclaration>,
): HTMLElementTagNameMap[Tag] {
  const node = document.createElement(tag);
  node.textContent = text;
  Object.assign(node.style, style);
  return node;
}
