import {
  getCameraPermissionsAsync,
  getMediaLibraryPermissionsAsync,
  type MediaLibraryPermissionResponse,
  type PermissionResponse,
  requestCameraPermissionsAsync,
  requestMediaLibraryPermissionsAsync,
} from 'expo-image-picker';
import { getForegroundPermissionsAsync, requestForegroundPermissionsAsync } from 'expo-location';
// biome-ignore lint/correctness/useReactNativePlatformComponents: used on Android alone
import { Linking, type Permission, type PermissionStatus, PermissionsAndroid } from 'react-native';
import { platformVariant, systemVersion } from '@/core/config/platformVariant';
import type { PermissionAnswer, PermissionName } from './types';

/** Null where this phone needs no permission. */
const ANDROID: Record<PermissionName, Permission | null> = {
  camera: 'android.permission.CAMERA',
  gallery: systemVersion >= 33 ? null : 'android.permission.READ_EXTERNAL_STORAGE',
  addToGallery: systemVersion >= 30 ? null : 'android.permission.WRITE_EXTERNAL_STORAGE',
  writeStorage: 'android.permission.WRITE_EXTERNAL_STORAGE',
  fineLocation: 'android.permission.ACCESS_FINE_LOCATION',
  coarseLocation: 'android.permission.ACCESS_COARSE_LOCATION',
  notifications: systemVersion >= 33 ? 'android.permission.POST_NOTIFICATIONS' : null,
};

const ANDROID_ANSWERS: Record<PermissionStatus, PermissionAnswer> = {
  granted: 'granted',
  denied: 'denied',
  never_ask_again: 'blocked',
};

type IosPermission = { check(): Promise<PermissionResponse>; request(): Promise<PermissionResponse> };

const iosLocation: IosPermission = {
  check: getForegroundPermissionsAsync,
  request: requestForegroundPermissionsAsync,
};

const IOS: Record<PermissionName, IosPermission | null> = {
  camera: { check: getCameraPermissionsAsync, request: requestCameraPermissionsAsync },
  gallery: null,
  addToGallery: {
    check: () => getMediaLibraryPermissionsAsync(true),
    request: () => requestMediaLibraryPermissionsAsync(true),
  },
  writeStorage: null,
  fineLocation: iosLocation,
  coarseLocation: iosLocation,
  notifications: null,
};

/** On Android, `checkPermission` also says 'denied' for 'blocked': only a request tells them apart. */
export async function checkPermission(name: PermissionName): Promise<PermissionAnswer> {
  if (platformVariant === 'ios') return toAnswer(await IOS[name]?.check());
  const permission = ANDROID[name];
  return permission === null || (await PermissionsAndroid.check(permission)) ? 'granted' : 'denied';
}

/** The answers have the same order as the names. */
export async function requestPermissions(names: PermissionName[]): Promise<PermissionAnswer[]> {
  if (platformVariant === 'ios') {
    const answers: PermissionAnswer[] = [];
    for (const name of names) answers.push(toAnswer(await IOS[name]?.request()));
    return answers;
  }
  const permissions = names.map((name) => ANDROID[name]);
  const statuses = await PermissionsAndroid.requestMultiple(permissions.filter((each) => each !== null));
  return permissions.map((each) => (each === null ? 'granted' : ANDROID_ANSWERS[statuses[each]]));
}

export function openAppSettings(): Promise<void> {
  return Linking.openSettings();
}

function toAnswer(
  response: PermissionResponse | MediaLibraryPermissionResponse | undefined,
): PermissionAnswer {
  if (!response) return 'granted';
  if (response.granted) {
    return 'accessPrivileges' in response && response.accessPrivileges === 'limited' ? 'limited' : 'granted';
  }
  return response.canAskAgain ? 'denied' : 'blocked';
}
