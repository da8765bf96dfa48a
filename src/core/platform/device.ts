import {
  getAndroidId,
  getIosIdForVendorAsync,
  nativeApplicationVersion,
  nativeBuildVersion,
} from 'expo-application';
import { getLocales } from 'expo-localization';
import { platformVariant } from '@/core/config/platformVariant';

export const appVersion: string = nativeApplicationVersion ?? '';
export const buildNumber: string = nativeBuildVersion ?? '';

export async function getDeviceId(): Promise<string> {
  if (platformVariant === 'android') return getAndroidId();
  return (await getIosIdForVendorAsync()) ?? '';
}

/** Such as 'en_MY' or 'en'. On iOS the region comes from the settings, on Android from the language. */
export function getLocaleIdentifier(): string | null {
  const [locale] = getLocales();
  if (!locale) return null;
  const region = platformVariant === 'android' ? locale.languageRegionCode : locale.regionCode;
  return [locale.languageCode, region].filter(Boolean).join('_') || null;
}
