import type { ParcelAddressDetails } from '@/core/store/onDemandParcelSlice';
import type { User } from '@/core/store/records';
import { storedNumber } from '@/core/utils/phoneNumber';

/** The user's own name and phone number, for what is still empty. */
export function ownDetails(
  { name, contactNumber }: Pick<ParcelAddressDetails, 'name' | 'contactNumber'>,
  user: Pick<User, 'name' | 'phoneNumber'> | null,
): Partial<ParcelAddressDetails> {
  return {
    ...(!name && user?.name && { name: user.name }),
    ...(!contactNumber && user?.phoneNumber && { contactNumber: toContactNumber(user.phoneNumber) }),
  };
}

function toContactNumber(phoneNumber: string): string {
  const { country, digits } = storedNumber(phoneNumber);
  return country.dialCode + digits;
}
