import { type PlatformVariant, platformVariant, systemVersion } from '@/core/config/platformVariant';
import { checkPermission, openAppSettings, requestPermissions } from '@/core/platform/permissions';
import { showSystemAlert } from '@/core/platform/systemMessages';
import type { PermissionName } from '@/core/platform/types';

/** Name of the permission in the alert. */
type Label = 'Camera' | 'Gallery' | 'Storage' | 'Location';

/** From this API level on, Android apps need no permission to save files. */
const LEVEL_WITHOUT_STORAGE_PERMISSION = 33;

/**
 * Callers check first, and request only when the check gives false. iOS asks within the check, for camera and
 * gallery; a request there has nothing left to ask.
 */
export function permissionsFor(variant: PlatformVariant, version: number) {
  const isIos = variant === 'ios';
  const asksForStorage = !isIos && version < LEVEL_WITHOUT_STORAGE_PERMISSION;

  const requestMultiplePermissions = async (names: PermissionName[], label: Label) =>
    isIos || request(names, label);

  return {
    checkCameraPermission: () => checkAndRequest('camera', 'Camera'),
    requestCameraPermission: () => requestMultiplePermissions(['camera'], 'Camera'),
    checkGalleryPermission: () => checkAndRequest('gallery', 'Gallery'),
    requestGalleryPermission: () => requestMultiplePermissions(['gallery'], 'Gallery'),
    checkWritePermission: async () => !asksForStorage || isGranted('writeStorage'),
    requestWritePermission: async () => !asksForStorage || request(['writeStorage'], 'Storage'),
    checkLocationPermission: async () =>
      isIos || (await isGranted('fineLocation')) || (await isGranted('coarseLocation')),
    requestLocationPermission: () =>
      requestMultiplePermissions(['fineLocation', 'coarseLocation'], 'Location'),
    requestMultiplePermissions,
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
