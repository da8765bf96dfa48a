import { platformVariant } from '@/core/config/platformVariant';
import { canOpenLink, openLink } from '@/core/platform/links';
import type { Point } from '@/core/platform/types';
import { showError } from './showError';

/** Opens the number in the phone's dialler, if there is one. */
export async function openDialer(phoneNumber: string): Promise<void> {
  const url = `tel:${phoneNumber}`;
  const canOpen = await canOpenLink(url).catch(() => false);
  if (canOpen) await openLink(url).catch(() => {});
}

/** Opens a chat in WhatsApp, or tells the customer that there is none. */
export async function openWhatsApp(phoneNumber: string): Promise<void> {
  const chat = `whatsapp://send?phone=${phoneNumber}`;
  try {
    if (await canOpenLink(chat)) await openLink(chat);
    else showError('WhatsApp is not installed on your device');
  } catch {
    showError('Failed to open WhatsApp');
  }
}

/** Opens navigation from the user's position. */
export async function handleNavigate(
  latitude: number,
  longitude: number,
  variant = platformVariant,
): Promise<void> {
  const app = variant === 'ios' ? 'maps://app?saddr=Current+Location&daddr=' : 'google.navigation:q=';
  await openLink(`${app}${latitude},${longitude}`).catch(() => {});
}

/** Shows a place, with its address as the name, in the phone's maps. */
export async function openPlaceInMaps(
  { latitude, longitude }: Point,
  address: string,
  variant = platformVariant,
): Promise<void> {
  const name = encodeURIComponent(address);
  const url =
    variant === 'ios'
      ? `maps:?q=${name}&ll=${latitude},${longitude}`
      : `geo:${latitude},${longitude}?q=${name}`;
  await openLink(url).catch(() => {});
}
