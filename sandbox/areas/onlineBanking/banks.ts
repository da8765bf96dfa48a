/*
 * Supplies the bank list that the app shows and that payments are checked against.
 */
import type { FpxBank } from '@/features/payments/bank/fpxApi';

/**
 * Calling `bank` above its declaration works because function declarations are hoisted.
 */
export const banks: FpxBank[] = [
  bank('SRB0101', 'Sunrise Bank', 'sunrise'),
  bank('HBN0202', 'Hornbill Bank', 'hornbill', { displayName: 'Hornbill Bank Berhad (HBB)' }),
  bank('HRB0303', 'Harbour Savings', 'harbour'),
  bank('RFB0404', 'Rainforest Bank', 'rainforest', { offline: true }),
  bank('MNI0505', 'Minaret Islamic Bank', 'minaret'),
  bank('KPB0606', "People's Cooperative Bank", null),
];

function bank(id: string, name: string, logo: string | null, others: Partial<FpxBank> = {}): FpxBank {
  // `others` comes last so that it can replace the defaults.
  return {
    id,
    name,
    displayName: name,
    logo: logo ? `/pictures/banks/${logo}.svg` : '',
    offline: false,
    ...others,
  };
}
