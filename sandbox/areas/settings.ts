import type { Announcement, UserSettings } from '@/core/store/records';
import { call, done } from '../core/calls';
import { Records } from '../core/records';

type Settings = UserSettings & { id: number; showUpdatePopup: boolean; whatsNew: string };

const SETTINGS_ID = 1;

const allSettings = new Records<Settings>('settings', [
  {
    id: SETTINGS_ID,
    showUpdatePopup: false,
    whatsNew: 'Order from two restaurants at once, Faster parcel tracking, Many small repairs',
    lastOrderRating: null,
    stripeSettings: { publisherKey: 'sandbox-key' },
    paymentMethods: [
      {
        pId: 1,
        code: 'COD',
        name: 'Cash on Delivery',
        description: 'Pay when your order arrives',
        icon: '/pictures/payments/cash.webp',
      },
      {
        pId: 2,
        code: 'wallet',
        name: 'VuzezuZed',
        description: 'Pay from your balance',
        icon: '/pictures/payments/wallet.webp',
      },
      {
        pId: 3,
        code: 'online_payment',
        name: 'Credit or Debit Card',
        description: 'Pay with your card',
        icon: '/pictures/payments/card.webp',
      },
      {
        pId: 4,
        code: 'fpx',
        name: 'Online Banking (FPX)',
        description: 'Pay from your bank account',
        icon: '/pictures/payments/online-banking.webp',
      },
      {
        pId: 5,
        code: 'gp_ap',
        name: 'Google Pay',
        description: 'Pay with your phone',
        icon: '/pictures/payments/phone-pay.webp',
      },
    ],
    googlePay: '/imagesData/others/googlepay.png',
    applePay: '/imagesData/others/applepay.png',
    orderResolutionOptions: [
      { id: 1, optionName: 'Remove it from my order' },
      { id: 2, optionName: 'Contact me' },
      { id: 3, optionName: 'Cancel the entire order' },
    ],
    minimumPriceForOnlineOrder: 50,
    settings: {
      CONTACT_NUMBER: '+60123450000',
      RM_PER_THOUSAND_POINTS: '1',
      maxRestaurantCoverageInKM: 10,
      allowedDeliveryRangeInKM: 5,
      maximumParcelDeliveryRangeInKM: 30,
    },
  },
]);

export function settingsOf(userId: number): Settings {
  return allSettings.get(SETTINGS_ID, userId);
}

/** The order to rate at the customer's next start. Null once it is rated or declined. */
export function setLastOrderRating(userId: number, orderId: number | null): void {
  allSettings.change(SETTINGS_ID, { lastOrderRating: orderId }, userId);
}

const announcements = new Records<Announcement>('announcements', [
  {
    id: 1,
    notificationType: 'news',
    needUpdate: 0,
    imgURL: '/pictures/announcements/free-delivery.webp',
    title: 'Free delivery this weekend',
    description: 'Order from any restaurant with the free delivery badge, Saturday and Sunday, all day.',
    isHideable: 1,
  },
  {
    id: 2,
    notificationType: 'news',
    needUpdate: 0,
    imgURL: '/pictures/announcements/festive-season.webp',
    title: null,
    description: null,
    isHideable: 1,
  },
  {
    id: 3,
    notificationType: 'appupdate',
    needUpdate: 0,
    imgURL: '/pictures/announcements/app-update.webp',
    title: 'A new version is here',
    description: 'Update the app to follow your parcels on the map.',
    isHideable: 1,
  },
]);

call('POST /settings/userSettings', 'guest', ({ user }) => {
  const { id, showUpdatePopup, whatsNew, ...settings } = settingsOf(user.id);
  return settings;
});

call('POST /settings/app/showUpdatePage', 'guest', ({ user }) => {
  const { showUpdatePopup, whatsNew } = settingsOf(user.id);
  return { result: { showUpdatePopup, whatsNew } };
});

call('GET /settings/announcement/notifications', 'guest', ({ user }) => announcements.all(user.id));

call('POST /settings/reports/menuitem', 'guest', () => done('Thank you for your report.'));
