import { getDocumentAsync } from 'expo-document-picker';
import { cacheDirectory, copyAsync } from 'expo-file-system/legacy';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  type ImagePickerAsset,
  type ImagePickerOptions,
  launchCameraAsync,
  launchImageLibraryAsync,
} from 'expo-image-picker';
import { platformVariant } from '@/core/config/platformVariant';
import { withSystemScreen } from './systemScreen';
import type { PickedFile } from './types';

const photos: ImagePickerOptions = { mediaTypes: ['images'] };

const LONGEST_SIDE = 2000;

/** The photo's address, or null when the user cancels. Ask for the camera permission first. */
export async function takePhoto(): Promise<string | null> {
  const { assets } = await withSystemScreen(() => launchCameraAsync(photos));
  return assets?.[0] ? toUpload(assets[0]) : null;
}

/** Empty when the user cancels. Some phones allow more than `max`. Ask for the gallery permission first. */
export async function pickPhotos(max: number): Promise<string[]> {
  const { assets } = await withSystemScreen(() =>
    launchImageLibraryAsync({ ...photos, allowsMultipleSelection: max > 1, selectionLimit: max }),
  );
  const uploads: string[] = [];
  // One after the other: each needs a lot of memory.
  for (const photo of assets ?? []) uploads.push(await toUpload(photo));
  return uploads;
}

/**
 * A copy that also arrives on a weak network, can be shown on all phones, and does not tell where the photo was taken.
 */
async function toUpload({ uri, width, height }: ImagePickerAsset): Promise<string> {
  const photo = ImageManipulator.manipulate(uri);
  if (Math.max(width, height) > LONGEST_SIDE) {
    photo.resize(width > height ? { width: LONGEST_SIDE } : { height: LONGEST_SIDE });
  }
  const picture = await photo.renderAsync();
  const copy = await picture.saveAsync({ format: SaveFormat.JPEG, compress: 0.5 });
  photo.release();
  picture.release();
  return copy.uri;
}

// `types` are MIME types; ['*/*'] stands for all. Null when the user cancels.
export async function pickDocument(types: string[]): Promise<PickedFile | null> {
  const { assets } = await withSystemScreen(() =>
    getDocumentAsync({ type: types, copyToCacheDirectory: platformVariant === 'ios' }),
  );
  const file = assets?.[0];
  if (!file) return null;
  const uri = platformVariant === 'ios' ? file.uri : await copyDocument(file.uri);
  return { uri, name: file.name, size: file.size ?? 0, type: file.mimeType ?? '' };
}

/**
 * On Android, documents of cloud apps have no length until they are copied, and could not be uploaded. The picker would
 * copy them too, but nothing in the app could move until they have arrived. The newer `File.copy` can leave them empty.
 */
async function copyDocument(uri: string): Promise<string> {
  const copy = `${cacheDirectory}document-${Date.now()}`;
  await copyAsync({ from: uri, to: copy }).catch(() => {
    // Without a message, so that the customer reads the form's own words.
    throw new Error();
  });
  return copy;
}
