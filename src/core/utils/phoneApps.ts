import { platformVariant } from '@/core/config/platformVariant';
import { canOpenLink, openLink } from '@/core/platform/links';

/** Shows the number in the phone's dialler, on a device that has one. */
export async function openDialer(phoneNumber: string): Promise<void> {
  const url = `tel:${phoneNumber}`;
  const canCall = await canOpenLink(url).catch(() => false);
  if (canCall) await openLink(url).catch(() => {});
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
