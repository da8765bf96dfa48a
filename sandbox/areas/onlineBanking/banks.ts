export type Bank = {
  /** The bank's code in the payment network. */
  id: string;
  name: string;
  /** The search looks in this name. */
  displayName: string;
  logo: string;
  offline: boolean;
};

export const banks: Bank[] = [
  bank('SRB0101', 'Sunrise Bank', 'sunrise'),
  bank('HBN0202', 'Hornbill Bank', 'hornbill', { displayName: 'Hornbill Bank Berhad (HBB)' }),
  bank('HRB0303', 'Harbour Savings', 'harbour'),
  bank('RFB0404', 'Rainforest Bank', 'rainforest', { offline: true }),
  bank('MNI0505', 'Minaret Islamic Bank', 'minaret'),
  bank('KPB0606', "People's Cooperative Bank", null),
];

function bank(id: string, name: string, logo: string | null, others: Partial<Bank> = {}): Bank {
  return {
    id,
    name,
    displayName: name,
    logo: logo ? `/pictures/banks/${logo}.svg` : '',
    offline: false,
    ...others,
  };
}
