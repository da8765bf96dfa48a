import { platformVariant } from '@/core/config/platformVariant';
import { canOpenLink, openLink } from '@/core/platform/links';
import type { Point } from '@/core/platform/types';

/** Opens the number in the phone's dialler, if there is one. */
export async function openDialer(phoneNumber: string): Promise<void> {
  await openWherePossible(`tel:${phoneNumber}`);
}

export const whatsAppChat = (phoneNumber: string) => `whatsapp://send?phone=${phoneNumber}`;

/** Opens a chat in WhatsApp, if it is installed. */
export async function openWhatsApp(phoneNumber: string): Promise<void> {
  await openWherePossible(whatsAppChat(phoneNumber));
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

async function openWherePossible(url: string): Promise<void> {
  const canOpen = await canOpenLink(url).catch(() => false);
  if (canOpen) await openLink(url).catch(() => {});
}
