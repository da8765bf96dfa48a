import { SHARE_LINK_HOST } from '@/core/config/settings';
import { isWebLink } from './isWebLink';
import { sandboxDialog } from './sandboxDialog';
import { hook, record } from './sandboxHook';
import type { ReviewStore, ShareContent } from './types';

/** The address the page was opened with; the app removes it from the address bar. */
const { pathname } = window.location;

/** Shared links also work on the browser build's own address. */
export function onLink(handler: (url: string) => void): () => void {
  handler(`https://${SHARE_LINK_HOST}${pathname}`);
  return () => {};
}

export async function canOpenLink(url: string): Promise<boolean> {
  return !hook.cannotOpen.some((beginning) => url.startsWith(beginning));
}

/** Other apps, such as the dialler, are only recorded. */
export async function openLink(url: string): Promise<void> {
  record('openLink', url);
  if (!(await canOpenLink(url))) throw new Error(`No app opens ${url}`);
  if (isWebLink(url)) window.open(url, '_blank', 'noopener');
}

export async function openWebLink(url: string): Promise<void> {
  record('openWebLink', url);
  if (!isWebLink(url)) throw new Error('Not a web address');
  window.open(url, '_blank', 'noopener');
}

export async function shareOut(content: ShareContent): Promise<void> {
  record('shareOut', content);
  const pressed = await sandboxDialog(content.title, content.message, ['Close', 'Share'], {
    escape: 'Close',
  });
  if (pressed === 'Close') throw new Error('User did not share');
}

export async function askForReview(store: ReviewStore): Promise<void> {
  record('askForReview', store);
  if (hook.reviewError !== null) throw new Error(hook.reviewError);
}
