import type { Translate } from '@/core/i18n/useTranslate';
import { WALLET_ID } from '@/core/utils/paymentMethods';
import type { BillsRoutes } from '../../routes';

type Seller = {
  /** On the bank's page and in Apple Pay. */
  label: string;
  bought: string;
  /** What the history calls its purchases. */
  types: string[];
};

/** The screens that sell something, by route. This is all in which they differ once the purchase is put together. */
export const sellers = {
  MobileCredit: {
    label: 'Mobile Credit Payment',
    bought: 'Mobile credit topup successfully.',
    types: ['topup_prepaid', 'topup_international'],
  },
  MobileData: {
    label: 'Mobile Data Payment',
    bought: 'Mobile data subscribed successfully.',
    types: ['topup_data'],
  },
  PhoneBillOrder: {
    label: 'Phone Bill Payment',
    bought: 'Phone bill payed successfully.',
    types: ['bill_payment'],
  },
  UtilityBillOrder: {
    label: 'Utility Bill Payment',
    bought: 'Utility bill payed successfully.',
    types: ['bill_payment'],
  },
  GameTopup: {
    label: 'Game Topup Payment',
    bought: 'Game topup purchased successfully.',
    types: ['topup_game'],
  },
} satisfies { [Name in keyof BillsRoutes]?: Seller };

export type SellerName = keyof typeof sellers;

/** The name comes from the kept purchase, which another screen may finish. */
export function boughtText(seller: SellerName, paymentTypeId: number, t: Translate): string {
  const isPhoneBillByWallet = seller === 'PhoneBillOrder' && paymentTypeId === WALLET_ID;
  return isPhoneBillByWallet ? t('phoneBill.paymentSuccess') : sellers[seller].bought;
}

/** Only the phone bill's texts are translated. */
export function textsOf(seller: SellerName, t: Translate) {
  const isPhoneBill = seller === 'PhoneBillOrder';
  return {
    methods: isPhoneBill ? t('phoneBill.paymentMethod') : 'Payment Method',
    notPaid: isPhoneBill ? t('phoneBill.paymentInitFailed') : 'Failed to initialize payment',
    outOfStock: isPhoneBill
      ? t('phoneBill.outOfStock')
      : "We're temporarily out of stock for this amount. Please check back soon.",
    failed: isPhoneBill ? t('phoneBill.generalError') : 'We encountered an issue. Please try again later.',
  };
}
