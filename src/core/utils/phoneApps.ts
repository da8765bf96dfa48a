import { platformVariant } from '@/core/config/platformVariant';
import { canOpenLink, openLink } from '@/core/platform/links';

/** Shows the number in the phone's dialler, on a device that has one. */
export async function openDialer(phoneNumber: string): Promise<void> {
  await openWherePossible(`tel:${phoneNumber}`);
}

/** A chat with the number, on a device that has WhatsApp. */
export async function openWhatsApp(phoneNumber: string): Promise<void> {
  await openWherePossible(`whatsapp://send?phone=${phoneNumber}`);
}

/** Turn-by-turn navigation from where the user is. */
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
