import { type PlatformVariant, platformVariant, systemVersion } from '@/core/config/platformVariant';
import { checkPermission, openAppSettings, requestPermissions } from '@/core/platform/permissions';
import { showSystemAlert } from '@/core/platform/systemMessages';
import type { PermissionName } from '@/core/platform/types';

/** Name of the permission in the alert. */
type Label = 'Camera' | 'Gallery' | 'Storage' | 'Location';

/** From this API level on, Android apps need no permission to save files. */
const LEVEL_WITHOUT_STORAGE_PERMISSION = 33;

/** Storage and location are checked first, and requested only when the check gives false. */
export function permissionsFor(variant: PlatformVariant, version: number) {
  const isIos = variant === 'ios';
  const asksForStorage = !isIos && version < LEVEL_WITHOUT_STORAGE_PERMISSION;

  return {
    // These ask by themselves, once.
    checkCameraPermission: () => checkAndRequest('camera', 'Camera'),
    checkGalleryPermission: () => checkAndRequest('gallery', 'Gallery'),
    checkAddToGalleryPermission: () => checkAndRequest('addToGallery', isIos ? 'Gallery' : 'Storage'),
    checkWritePermission: async () => !asksForStorage || isGranted('writeStorage'),
    requestWritePermission: async () => !asksForStorage || request(['writeStorage'], 'Storage'),
    checkLocationPermission: async () =>
      isIos || (await isGranted('fineLocation')) || (await isGranted('coarseLocation')),
    requestLocationPermission: async () => isIos || request(['fineLocation', 'coarseLocation'], 'Location'),
  };
}

export const permissions = permissionsFor(platformVariant, systemVersion);

/** Whether the position may be used. Unlike the check above, it also works on iOS. */
export async function checkLocationPermission(variant = platformVariant): Promise<'granted' | 'denied'> {
  const isAllowed = variant === 'ios' ? isGranted('fineLocation') : permissions.checkLocationPermission();
  return (await isAllowed) ? 'granted' : 'denied';
}

async function isGranted(name: PermissionName): Promise<boolean> {
  try {
    return (await checkPermission(name)) === 'granted';
  } catch {
    return false;
  }
}

async function request(names: PermissionName[], label: Label): Promise<boolean> {
  try {
    const answers = await requestPermissions(names);
    if (answers.every((answer) => answer === 'granted')) return true;
    if (answers.includes('blocked')) offerSettings(label);
    return false;
  } catch {
    return false;
  }
}

async function checkAndRequest(name: PermissionName, label: Label): Promise<boolean> {
  try {
    const answer = await checkPermission(name);
    if (answer === 'denied') return request([name], label);
    if (answer === 'blocked') offerSettings(label);
    return answer === 'granted';
  } catch {
    return false;
  }
}

function offerSettings(label: Label): void {
  showSystemAlert(
    `${label} Permission Required`,
    `To use this feature, please enable the ${label} permission in the app settings.`,
    [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Open Settings', onPress: openAppSettings },
    ],
  );
}
