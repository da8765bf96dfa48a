import type { ParcelAddressDetails } from '@/core/store/onDemandParcelSlice';
import type { User } from '@/core/store/records';
import { countries, getCountryFromPhoneNumber } from '@/core/utils/countries';

/** The user's own name and phone number, for what is still empty. */
export function ownDetails(
  { name, contactNumber }: ParcelAddressDetails,
  user: Pick<User, 'name' | 'phoneNumber'> | null,
): Partial<ParcelAddressDetails> {
  return {
    ...(!name && user?.name && { name: user.name }),
    ...(!contactNumber && user?.phoneNumber && { contactNumber: toContactNumber(user.phoneNumber) }),
  };
}

/** Numbers without a known dial code are taken for Malaysian ones. */
function toContactNumber(phoneNumber: string): string {
  const digits = phoneNumber.replace(/\D/g, '');
  return getCountryFromPhoneNumber(digits) ? `+${digits}` : countries[0].dialCode + digits;
}
