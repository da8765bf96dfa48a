import Constants from 'expo-constants';

const DEVICE_ID_KEY = 'deviceId';

export const appVersion: string = Constants.expoConfig?.version ?? '';
export const buildNumber: string = Constants.expoConfig?.extra?.buildNumber ?? '';

export async function getDeviceId(): Promise<string> {
  const known = localStorage.getItem(DEVICE_ID_KEY);
  if (known) return known;
  const bytes = crypto.getRandomValues(new Uint8Array(8));
  const id = Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');
  localStorage.setItem(DEVICE_ID_KEY, id);
  return id;
}

export function getLocaleIdentifier(): string | null {
  return navigator.language || null;
}
