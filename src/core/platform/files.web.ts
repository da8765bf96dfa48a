import { fileAddress } from './fileAddress';
import { hook, record } from './sandboxHook';
import type { PdfPage } from './types';

/** Browsers cannot make a PDF, so the file is the HTML page. */
export async function htmlToPdf(page: PdfPage): Promise<string> {
  record('htmlToPdf', page);
  return fileAddress(new Blob([page.html], { type: 'text/html' }), `${page.fileName}.pdf`);
}

export async function writeTextFile(fileName: string, text: string): Promise<string> {
  record('writeTextFile', fileName, text);
  return fileAddress(new Blob([text], { type: 'text/plain' }), fileName);
}

export async function deleteFile(uri: string): Promise<void> {
  record('deleteFile', uri);
  URL.revokeObjectURL(uri.split('#')[0]);
}

export async function saveVideoToGallery(url: string): Promise<void> {
  record('saveVideoToGallery', url);
  if (hook.saveFails) throw new Error('The gallery cannot be written');
  const response = await fetch(url);
  if (!response.ok) throw new Error(`The video is missing: status ${response.status}`);
  const link = document.createElement('a');
  link.href = URL.createObjectURL(await response.blob());
  link.download = `video-${Date.now()}.mp4`;
  link.click();
}
