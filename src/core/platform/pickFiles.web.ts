import { fileAddress } from './fileAddress';
import { record } from './sandboxHook';
import type { PickedFile } from './types';

export async function takePhoto(): Promise<string | null> {
  record('takePhoto');
  const [photo] = await chooseFiles({ accept: 'image/*', capture: 'environment' });
  return photo ? fileAddress(photo, photo.name) : null;
}

export async function pickPhotos(max: number): Promise<string[]> {
  record('pickPhotos', max);
  const photos = await chooseFiles({ accept: 'image/*', multiple: max > 1 });
  return photos.map((photo) => fileAddress(photo, photo.name));
}

export async function pickDocument(types: string[]): Promise<PickedFile | null> {
  record('pickDocument', types);
  const [file] = await chooseFiles({ accept: types.includes('*/*') ? '' : types.join() });
  return file
    ? { uri: fileAddress(file, file.name), name: file.name, size: file.size, type: file.type }
    : null;
}

/** Must be called soon after a tap, or the browser does not open its file chooser. */
function chooseFiles(options: { accept: string; multiple?: boolean; capture?: string }): Promise<File[]> {
  return new Promise((resolve) => {
    const input = Object.assign(document.createElement('input'), { type: 'file', ...options });
    input.addEventListener('change', () => resolve([...(input.files ?? [])]));
    input.addEventListener('cancel', () => resolve([]));
    input.click();
  });
}
