import { IP_LOCATION_URL, ipinfoToken } from '@/core/config/settings';
import { getLocaleIdentifier } from '@/core/platform/device';
import { storage } from '@/core/platform/storage';
import { path } from './path';

const APP_COUNTRY_STORAGE_KEY = 'appCountryCode';
const BRUNEI_COUNTRY_CODES = ['BN', 'BRN', 'BRUNEI'];
/** Short, because the first screen waits for it. */
const LOOKUP_LIMIT_MS = 3000;

export function isBruneiCountry(code: string | null | undefined): boolean {
  return BRUNEI_COUNTRY_CODES.includes(code?.toUpperCase() ?? '');
}

/** The user's country, as found at an earlier start, from the device's settings or from its IP address. */
export async function ensureAppCountryStored(): Promise<string | null> {
  const stored = await storage.getValue<unknown>(APP_COUNTRY_STORAGE_KEY).catch(() => null);
  if (typeof stored === 'string' && stored.trim()) return stored.toUpperCase();

  const code = detectDeviceCountryCode() ?? (await detectCountryFromIP());
  if (code) await storage.setValue(APP_COUNTRY_STORAGE_KEY, code).catch(() => {});
  return code;
}

export async function clearStoredAppCountry(): Promise<void> {
  await storage.removeItem(APP_COUNTRY_STORAGE_KEY);
}

function detectDeviceCountryCode(): string | null {
  try {
    return parseCountryFromLocale(getLocaleIdentifier());
  } catch {
    return null;
  }
}

/** The region of 'en_MY' or 'ms-BN'; 'en' has none. */
export function parseCountryFromLocale(locale: string | null): string | null {
  const [, ...regions] = locale?.replace('_', '-').split('-') ?? [];
  return regions.at(-1)?.toUpperCase() || null;
}

function detectCountryFromIP(): Promise<string | null> {
  const giveUp = new Promise<null>((resolve) => setTimeout(() => resolve(null), LOOKUP_LIMIT_MS));
  return Promise.race([lookUpCountry(), giveUp]);
}

async function lookUpCountry(): Promise<string | null> {
  try {
    const query = ipinfoToken && path`?token=${ipinfoToken}`;
    const reply = await fetch(`${IP_LOCATION_URL}/json${query}`);
    if (!reply.ok) return null;
    const { country } = await reply.json();
    return typeof country === 'string' && country ? country.toUpperCase() : null;
  } catch {
    return null;
  }
}
