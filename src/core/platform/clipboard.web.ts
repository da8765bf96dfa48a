import { record } from './sandboxHook';

/** Browsers may refuse access to the clipboard, so tests read the recorded call. */
export async function copyText(text: string): Promise<void> {
  record('copyText', text);
  await navigator.clipboard?.writeText(text).catch(() => {});
}
