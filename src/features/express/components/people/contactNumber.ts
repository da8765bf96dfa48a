import { countries, getCountryFromPhoneNumber } from '@/core/utils/countries';
import { isMistake, type PhoneNumber } from '@/core/utils/phoneNumber';

/** A number begins with its country's dial code. Without any, the country is Malaysia. */
export function splitNumber(contactNumber: string): PhoneNumber {
  const country = getCountryFromPhoneNumber(contactNumber) ?? countries[0];
  return { country, digits: contactNumber.slice(country.dialCode.length) };
}

export function isWrongNumber(contactNumber: string): boolean {
  const { country, digits } = splitNumber(contactNumber);
  return isMistake(digits, country.dialCode);
}

/** Whether a person can be sent to the courier. */
export function isComplete({ name, contactNumber }: { name: string; contactNumber: string }): boolean {
  return name.trim() !== '' && splitNumber(contactNumber).digits !== '' && !isWrongNumber(contactNumber);
}
