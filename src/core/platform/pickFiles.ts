import { getDocumentAsync } from 'expo-document-picker';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  type ImagePickerAsset,
  type ImagePickerOptions,
  launchCameraAsync,
  launchImageLibraryAsync,
  UIImagePickerPreferredAssetRepresentationMode as PhotoFormat,
} from 'expo-image-picker';
import { withSystemScreen } from './systemScreen';
import type { PickedFile } from './types';

const photos: ImagePickerOptions = {
  mediaTypes: ['images'],
  // Many other phones cannot show the formats of iPhones.
  preferredAssetRepresentationMode: PhotoFormat.Compatible,
};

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

/** A copy that also arrives on a weak network, and does not tell where the photo was taken. */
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
  // Documents of cloud apps have no length until they are copied, and could not be uploaded.
  const { assets } = await withSystemScreen(() =>
    getDocumentAsync({ type: types, copyToCacheDirectory: true }),
  );
  const file = assets?.[0];
  if (!file) return null;
  return { uri: file.uri, name: file.name, size: file.size ?? 0, type: file.mimeType ?? '' };
}
