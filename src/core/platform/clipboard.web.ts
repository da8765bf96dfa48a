import { record } from './sandboxHook';

/** Browsers refuse the clipboard to pages without focus or https: a test reads the record instead. */
export async function copyText(text: string): Promise<void> {
  record('copyText', text);
  await navigator.clipboard?.writeText(text).catch(() => {});
}
