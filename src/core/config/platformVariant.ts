import { Platform } from 'react-native';

export type PlatformVariant = 'android' | 'ios';

export const platformVariant: PlatformVariant = Platform.OS === 'ios' ? 'ios' : 'android';

/** Android API level, or iOS major version. */
export const systemVersion: number = Number.parseInt(String(Platform.Version), 10);
