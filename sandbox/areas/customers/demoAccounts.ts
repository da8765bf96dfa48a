import { addAccount } from '../../core/accounts';
import { addressAt, TOWN_CENTRE } from '../../core/places';

const inTown = { ...TOWN_CENTRE, address: addressAt(TOWN_CENTRE) };

export const demoAccounts = [
  {
    remark: 'a long history, RM 50.00 and 250 points',
    password: 'pass 12',
    user: {
      ...inTown,
      id: 7,
      name: 'Aina Rahman',
      email: 'aina@example.com',
      isEmailVerified: 1,
      phoneNumber: '+60123450007',
      isPhoneVerified: 1,
      profileUrl: '/pictures/people/customer-aina.webp',
      gender: 'female',
      dateOfBirth: '1996-04-18',
      rewardPoints: 250,
      rewardAmount: 0.25,
    },
  },
  {
    remark: 'many carts, an order and parcels under way',
    password: 'pass 34',
    user: {
      ...inTown,
      id: 8,
      name: 'Ben Tan',
      email: 'ben@example.com',
      isEmailVerified: 1,
      phoneNumber: '+60123450008',
      isPhoneVerified: 1,
      profileUrl: '/pictures/people/customer-ben.webp',
      gender: 'male',
      dateOfBirth: '1990-11-02',
    },
  },
  {
    remark: 'from Brunei, nothing verified, no address',
    password: 'pass 56',
    user: { id: 9, name: 'Cik Noor', email: 'cik@example.com', phoneNumber: '+6737120009' },
  },
  {
    remark: 'blocked',
    password: 'pass 78',
    user: {
      ...inTown,
      id: 10,
      name: 'Dan Lim',
      email: 'dan@example.com',
      phoneNumber: '+60123450010',
      profileUrl: '/pictures/people/customer-dan.webp',
      isBlocked: 1,
      blockedReason: 'fraud',
    },
  },
];

for (const { user, password } of demoAccounts) addAccount({ user, password });

/** Customers of the accounts that the browser build offers for Google and Apple. */
addAccount({
  socialId: 'google-aina',
  user: { ...inTown, id: 11, name: 'Aina', email: 'aina.google@example.com', isEmailVerified: 1 },
});
addAccount({ socialId: 'apple-aina', user: { ...inTown, id: 12, name: '', email: '' } });
