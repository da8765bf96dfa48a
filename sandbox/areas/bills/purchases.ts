/*
 * Sells billing products and follows each purchase until the provider has answered. offerPurchase
 * gives an offer whose price checks the order and whose make takes the money and stores the
 * purchase. The stored record then goes to the other side, where next turns PAYMENT_ACCEPTED into
 * SUCCESS or FAILED, and FAILED into REFUNDED. The effects of a new status, such as the refund,
 * are in after.
 */
import { roundToSen } from '@/core/utils/money';
import type { BillingPaymentRequest, BillingTransaction } from '@/features/bills/types';
import { awaitOtherSide } from '../../core/otherSide';
import { type Item, Records } from '../../core/records';
import { refuse } from '../../core/refusals';
import type { Offer } from '../cardPayments';
import { payIntoWallet } from '../wallet/ledger';
import { payOrder } from '../wallet/payments';
import { type Product, packagesFor, products } from './products';

export type Purchase = Item & BillingTransaction & { userId: number; userNumber: string };

export const purchases = new Records<Purchase>('billingTransactions');

/** Ringgit that the operator can still sell. Purchases do not use it up. */
export const SELLING_BALANCE = 500;

/** Numbers and accounts with this ending are charged, but the provider turns the purchase down later. */
const FAILING_END = '7';

purchases.otherSide = {
  // Looks at userNumber, which holds an account number when there is no phone number, so bills can
  // fail as well. SUCCESS and REFUNDED lead nowhere.
  next({ status, userNumber }) {
    if (status === 'PAYMENT_ACCEPTED') {
      return { status: userNumber.endsWith(FAILING_END) ? 'FAILED' : 'SUCCESS' };
    }
    return status === 'FAILED' ? { status: 'REFUNDED' } : undefined;
  },
  after(purchase, before) {
    const { id, userId, status, amount, convenienceFee } = purchase;
    // Without this check, a change to another field of a refunded purchase would pay the money out
    // again.
    if (status === before.status) return;
    if (status === 'SUCCESS') purchases.change(id, { canRequestEinvoice: 1 });
    if (status === 'REFUNDED') {
      const errorMessage = 'online_payment_billing_cancelled_refund';
      // The stored amount is without the fee, so both are added: 10 and 0.50 give back 10.50. The
      // money goes into the wallet whichever way the customer paid.
      payIntoWallet(userId, amount + convenienceFee, { errorMessage });
    }
  },
};

export const TYPES: Record<Product['kind'], string> = {
  prepaid: 'topup_prepaid',
  data: 'topup_data',
  game: 'topup_game',
  phone: 'bill_payment',
  utility: 'bill_payment',
  international: 'topup_international',
};

/** What the customer buys, at the price that the product offers. */
export function offerPurchase(order: BillingPaymentRequest, userId: number): Offer<Purchase> {
  // Rounded because a subtraction of decimals can leave a tiny remainder, and the price is later
  // compared exactly with the offered amounts.
  const price = roundToSen(order.amount - order.convenienceFee);
  // Searched anew by price and by make, so a product that has become unavailable in between is
  // refused before the charge.
  const findProduct = () =>
    products
      .all(userId)
      .find(({ info }) => info?.code === order.providerCode && info.status === 'AVAILABLE') ??
    refuse('This provider is unavailable at the moment.');
  return {
    price() {
      if (order.paymentTypeName === 'cod') refuse('This cannot be paid in cash.');
      checkPrice(findProduct(), order, price);
      // Compares the whole amount with the fee. Harbour Power has a fee of 2, so a bill of 498
      // just passes and one of 499 is refused.
      if (order.amount > SELLING_BALANCE) refuse("We're temporarily out of stock for this amount.");
      return order.amount;
    },
    make() {
      // Fee and amount are not checked again here, so price has to have accepted the order first.
      const { name, picture, kind, convenienceFee } = findProduct();
      // Comes before the record is added, so a payment that throws leaves no purchase behind.
      payOrder({ userId, paymentTypeName: order.paymentTypeName }, order.amount, {
        restaurantName: name,
        restaurantProfileUrl: picture,
      });
      const purchase = purchases.add({
        userId,
        userNumber: order.phoneNumber ?? order.data ?? '',
        transactionType: TYPES[kind],
        status: 'PAYMENT_ACCEPTED',
        name,
        ...(kind === 'international' ? { countryIcon: picture } : { imageUrl: picture }),
        dateAdded: new Date().toISOString(),
        amount: price,
        convenienceFee,
        paymentTypeName: order.paymentTypeName,
        phoneNumber: order.phoneNumber,
        canRequestEinvoice: 0,
      });
      awaitOtherSide(purchases, purchase);
      return purchase;
    },
  };
}

function checkPrice(
  { kind, info, convenienceFee }: Product,
  order: BillingPaymentRequest,
  price: number,
): void {
  // The price was worked out with the fee that the app sent, so it means nothing unless that fee
  // is the product's own.
  if (order.convenienceFee !== convenienceFee) refuse('The fee has changed. Please try again.');
  if (kind === 'data') {
    const offered = packagesFor(order.phoneNumber ?? '');
    if (!offered.some(({ amount, description }) => amount === price && description === order.other_param))
      refuse('This package is not offered for this number.');
    // Packages have fixed prices, so the limits below do not apply to them.
    return;
  }
  // A product without a validator gets limits of 0 and 0, which refuse any real price.
  const { min_amount = 0, max_amount = 0 } = info?.validator ?? {};
  if (price < min_amount || price > max_amount) refuse('This amount cannot be paid.');
  const options = info?.denomination_options;
  // Products without listed amounts, such as the bills, take any price within the limits.
  if (options && !options.some(({ amount }) => amount === price)) refuse('This amount is not offered.');
}
