import { platformVariant } from '@/core/config/platformVariant';
import { canOpenLink, openLink } from '@/core/platform/links';

/** Opens the number in the phone's dialler, if there is one. */
export async function openDialer(phoneNumber: string): Promise<void> {
  await openWherePossible(`tel:${phoneNumber}`);
}

/** Opens a chat in WhatsApp, if it is installed. */
export async function openWhatsApp(phoneNumber: string): Promise<void> {
  await openWherePossible(`whatsapp://send?phone=${phoneNumber}`);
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

async function openWherePossible(url: string): Promise<void> {
  const canOpen = await canOpenLink(url).catch(() => false);
  if (canOpen) await openLink(url).catch(() => {});
}
