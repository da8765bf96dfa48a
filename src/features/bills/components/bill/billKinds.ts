import type { Translate } from '@/core/i18n/useTranslate';
import { formatCurrency } from '@/core/utils/money';
import type { BillingProductInfo } from '../../types';

type Validator = BillingProductInfo['validator'];

/** The texts in which phone and utility bills differ. */
export const billKinds = {
  PhoneBillOrder: (t: Translate, { min_length, max_length, min_amount, max_amount }: Validator) => ({
    title: t('phoneBill.title'),
    subtitle: t('phoneBill.payOnlineInstantly'),
    account: t('phoneBill.accountNumber'),
    amount: t('phoneBill.amount'),
    length: `Length ${min_length} - ${max_length}`,
    customerPhone: t('phoneBill.customerPhoneOptional'),
    notes: [
      t('phoneBill.billRange', { min: formatCurrency(min_amount), max: formatCurrency(max_amount) }),
      t('phoneBill.enterAccountNumber'),
      t('phoneBill.maxTransactions'),
      t('phoneBill.updateTime'),
    ],
    review: {
      account: t('phoneBill.accountNumber'),
      amount: t('phoneBill.amount'),
      fee: t('phoneBill.feeCharges'),
    },
  }),
  UtilityBillOrder: (t: Translate, { min_length, max_length }: Validator) => ({
    title: t('utilityBill.title'),
    subtitle: t('utilityBill.payOnlineInstantly'),
    account: t('utilityBill.accountNumber'),
    amount: t('utilityBill.amount'),
    length: min_length === max_length ? `Length ${min_length}` : `Length ${min_length} - ${max_length}`,
    customerPhone: t('utilityBill.customerPhoneOptional'),
    notes: [t('utilityBill.updateTimeNote')],
    review: { account: 'Account Number', amount: 'Amount', fee: 'Fee Charges' },
  }),
};

export type BillKind = keyof typeof billKinds;
