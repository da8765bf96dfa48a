import { colors } from '@/core/config/theme';
import { sandboxDialog } from './sandboxDialog';
import { record } from './sandboxHook';
import type { AlertButton } from './types';

const SHORT_MESSAGE_MS = 3500;

export function showSystemAlert(title: string, message: string, buttons: AlertButton[]): void {
  const texts = buttons.map((button) => button.text);
  record('showSystemAlert', title, message, texts);
  sandboxDialog(title, message, texts).then((pressed) => {
    buttons.find((button) => button.text === pressed)?.onPress?.();
  });
}

export function showShortMessage(text: string): void {
  record('showShortMessage', text);
  const line = document.createElement('div');
  line.role = 'status';
  line.textContent = text;
  Object.assign(line.style, {
    position: 'fixed',
    bottom: '72px',
    left: '50%',
    transform: 'translateX(-50%)',
    width: 'max-content',
    maxWidth: '80%',
    zIndex: '10000',
    padding: '10px 18px',
    borderRadius: '20px',
    background: colors.textMain,
    color: colors.white,
    font: '14px system-ui, sans-serif',
    pointerEvents: 'none',
  });
  document.body.append(line);
  setTimeout(() => line.remove(), SHORT_MESSAGE_MS);
}
