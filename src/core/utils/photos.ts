import { platformVariant, systemVersion } from '@/core/config/platformVariant';
import { pickPhotos, takePhoto } from '@/core/platform/pickFiles';
import { permissions } from './permissions';

/** Androids from this level on let the user pick photos without opening the whole gallery to the app. */
const LEVEL_WITH_PHOTO_PICKER = 33;

/** A new photo, once the user lets the app use the camera. Null when they don't, or take none. */
export async function captureImage({ usesStorage = false } = {}): Promise<string | null> {
  const { checkCameraPermission, requestCameraPermission } = permissions;
  const { checkWritePermission, requestWritePermission } = permissions;
  if (!(await checkCameraPermission()) && !(await requestCameraPermission())) return null;
  if (usesStorage && !(await checkWritePermission()) && !(await requestWritePermission())) return null;
  return takePhoto().catch(() => null);
}

/**
 * Photos of the gallery. Empty when the user does not allow it, or picks none. Some phones let them pick more than
 * `max`.
 */
export async function chooseImages(max: number): Promise<string[]> {
  const { checkGalleryPermission, requestGalleryPermission } = permissions;
  const asks = platformVariant === 'ios' || systemVersion < LEVEL_WITH_PHOTO_PICKER;
  if (asks && !(await checkGalleryPermission()) && !(await requestGalleryPermission())) return [];
  return pickPhotos(max).catch(() => []);
}
