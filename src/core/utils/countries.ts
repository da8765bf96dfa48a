import brunei from '@/assets/visuals/brunei.png';
import malaysia from '@/assets/visuals/malaysia.png';

export type Country = { code: string; name: string; dialCode: string; flag: number };

/** Countries of phone numbers. */
export const countries: Country[] = [
  { code: 'MY', name: 'Malaysia', dialCode: '+60', flag: malaysia },
  { code: 'BN', name: 'Brunei', dialCode: '+673', flag: brunei },
];

export function getCountryFromPhoneNumber(phone: string | null | undefined): Country | null {
  const digits = phone?.replace(/\D/g, '') ?? '';
  return countries.find(({ dialCode }) => digits.startsWith(dialCode.slice(1))) ?? null;
}
