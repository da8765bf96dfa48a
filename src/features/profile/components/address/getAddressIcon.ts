import homeAddress from '@/assets/visuals/homeAddress.png';
import saved from '@/assets/visuals/saved.png';
import workAddress from '@/assets/visuals/workAddress.png';

/** Picture of a saved address, by its label. */
export function getAddressIcon(label: string | null | undefined): number {
  const text = label?.toLowerCase();
  if (!text || text.includes('home')) return homeAddress;
  return text.includes('work') ? workAddress : saved;
}
