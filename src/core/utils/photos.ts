import { pickPhotos, takePhoto } from '@/core/platform/pickFiles';
import { permissions } from './permissions';

/** Takes a photo. Null when the user refuses the permission or cancels. */
export async function captureImage({ usesStorage = false } = {}): Promise<string | null> {
  const { checkCameraPermission, checkWritePermission, requestWritePermission } = permissions;
  if (!(await checkCameraPermission())) return null;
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
  if (!(await permissions.checkGalleryPermission())) {
    onProblem?.('refused');
    return [];
  }
  return pickPhotos(max).catch(() => {
    onProblem?.('failed');
    return [];
  });
}
