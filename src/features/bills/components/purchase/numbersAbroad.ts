import { bareNumber } from '@/core/utils/phoneNumber';

let parse: typeof import('libphonenumber-js/mobile').default | undefined;

/** The rules of all countries are large. A plain import would load them with the start of the app. */
export async function loadNumbersAbroad(): Promise<void> {
  parse ??= (await import('libphonenumber-js/mobile')).default;
}

/**
 * A phone's number as it stands behind its calling code: without the code that was written along, and without what is
 * only for calls at home. Until the number is complete, the digits stay as they were typed.
 */
export function numberAbroad(text: string, code: string): string {
  const number = bareNumber(text);
  const typed = number.startsWith(`+${code}`) ? number.slice(code.length + 1) : number;
  // First digits that look like the code may belong to the number. So it is read as it is first.
  for (const reading of [typed, `+${typed}`]) {
    const phone = parse?.(reading, { defaultCallingCode: code });
    if (phone?.isValid() && phone.countryCallingCode === code) return phone.nationalNumber;
  }
  return typed;
}
