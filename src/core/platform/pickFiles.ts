import { getDocumentAsync } from 'expo-document-picker';
import { type ImagePickerOptions, launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker';
import { withSystemScreen } from './systemScreen';
import type { PickedFile } from './types';

const photos: ImagePickerOptions = { mediaTypes: ['images'], quality: 0.5 };

/** The photo's address, or null when the user cancels. Ask for the camera or gallery permission first. */
export async function takePhoto(): Promise<string | null> {
  const { assets } = await withSystemScreen(() => launchCameraAsync(photos));
  return assets?.[0]?.uri ?? null;
}

/** Empty when the user cancels. Some phones allow more than `max`. */
export async function pickPhotos(max: number): Promise<string[]> {
  const { assets } = await withSystemScreen(() =>
    launchImageLibraryAsync({ ...photos, allowsMultipleSelection: max > 1, selectionLimit: max }),
  );
  return (assets ?? []).map(({ uri }) => uri);
}

// `types` are MIME types; ['*/*'] stands for all. Null when the user cancels.
export async function pickDocument(types: string[]): Promise<PickedFile | null> {
  const { assets } = await withSystemScreen(() =>
    getDocumentAsync({ type: types, copyToCacheDirectory: false }),
  );
  const file = assets?.[0];
  if (!file) return null;
  return { uri: file.uri, name: file.name, size: file.size ?? 0, type: file.mimeType ?? '' };
}
