import type { ParcelAddressDetails } from '@/core/store/onDemandParcelSlice';
import type { User } from '@/core/store/records';
import { countries, getCountryFromPhoneNumber } from '@/core/utils/countries';
import { readNumber } from '@/core/utils/phoneNumber';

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
  const [malaysia] = countries;
  return getCountryFromPhoneNumber(digits)
    ? `+${digits}`
    : malaysia.dialCode + readNumber(digits, malaysia).digits;
}
