import { platformVariant, systemVersion } from '@/core/config/platformVariant';
import { pickPhotos, takePhoto } from '@/core/platform/pickFiles';
import { permissions } from './permissions';

/** From this API level on, Android's photo picker needs no permission. */
const LEVEL_WITH_PHOTO_PICKER = 33;

/** Takes a photo. Null when the user refuses the permission or cancels. */
export async function captureImage({ usesStorage = false } = {}): Promise<string | null> {
  const { checkCameraPermission, requestCameraPermission } = permissions;
  const { checkWritePermission, requestWritePermission } = permissions;
  if (!(await checkCameraPermission()) && !(await requestCameraPermission())) return null;
  if (usesStorage && !(await checkWritePermission()) && !(await requestWritePermission())) return null;
  return takePhoto().catch(() => null);
}

/**
 * Lets the user choose photos. Empty when they refuse the permission or cancel. Some phones allow more than
 * `max`. `onProblem` hears why there are none, unless the user has just changed their mind.
 */
export async function chooseImages(
  max: number,
  onProblem?: (problem: 'refused' | 'failed') => void,
): Promise<string[]> {
  const { checkGalleryPermission, requestGalleryPermission } = permissions;
  const asks = platformVariant === 'ios' || systemVersion < LEVEL_WITH_PHOTO_PICKER;
  if (asks && !(await checkGalleryPermission()) && !(await requestGalleryPermission())) {
    onProblem?.('refused');
    return [];
  }
  return pickPhotos(max).catch(() => {
    onProblem?.('failed');
    return [];
  });
}
