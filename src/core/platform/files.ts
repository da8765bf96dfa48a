import { File, Paths } from 'expo-file-system';
import { Asset } from 'expo-media-library';
import { printToFileAsync } from 'expo-print';
import type { PdfPage } from './types';

/** `fileName` without extension. */
export async function htmlToPdf({ html, fileName, width, height, margin }: PdfPage): Promise<string> {
  const printed = await printToFileAsync({
    // Android takes the margin from the page, iOS from the option.
    html: `${html}<style>@page { margin: ${margin}pt }</style>`,
    width,
    height,
    // The size of the phone's letters must not change the page.
    textZoom: 100,
    margins: { top: margin, right: margin, bottom: margin, left: margin },
  });
  const file = new File(printed.uri);
  await file.move(new File(Paths.cache, `${fileName}.pdf`), { overwrite: true });
  return file.uri;
}

export async function writeTextFile(fileName: string, text: string): Promise<string> {
  const file = new File(Paths.cache, fileName);
  file.write(text);
  return file.uri;
}

/** Does nothing when the file is missing. */
export async function deleteFile(uri: string): Promise<void> {
  const file = new File(uri);
  if (file.exists) file.delete();
}

/** Ask for the permission `addToGallery` first. */
export async function saveVideoToGallery(url: string): Promise<void> {
  const video = new File(Paths.cache, `video-${Date.now()}.mp4`);
  try {
    // With `onProgress`, Android does not keep the app's requests waiting while it saves the file.
    await File.downloadFileAsync(url.replaceAll(' ', '%20'), video, { onProgress() {} });
    await Asset.create(video.uri);
  } finally {
    await deleteFile(video.uri);
  }
}
