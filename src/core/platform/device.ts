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

/** Such as 'en_MY', 'ms-BN' or 'en'. On iOS the region comes from the settings, not from the language. */
export function getLocaleIdentifier(): string | null {
  const [locale] = getLocales();
  if (!locale) return null;
  if (platformVariant === 'android') return locale.languageTag;
  return [locale.languageCode, locale.regionCode].filter(Boolean).join('_') || null;
}
