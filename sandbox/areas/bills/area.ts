/*
 * Answers the app's calls about top-ups and bills: what can be bought, whether an account is
 * valid, the payment itself and the list of past purchases. The code from codeOf links the calls,
 * as the app gets it in a list and sends it back to ask for details or to buy. Payments use
 * offerPurchase in two ways, directly through sell and through the bank, where it is registered
 * under 'billing'.
 */
import type {
  BillDetails,
  BillingCountry,
  BillingPaymentRequest,
  BillingProvider,
} from '@/features/bills/types';
import { call, done, paged } from '../../core/calls';
import { newestFirst } from '../../core/dates';
import { refuse } from '../../core/refusals';
import { sell } from '../cardPayments';
import { sellAtBank } from '../onlineBanking/temporaryOrders';
import { type Product, packagesFor, products } from './products';
import { offerPurchase, purchases, SELLING_BALANCE } from './purchases';

/**
 * A product without info still needs a code of its own to be listed, so one with id 11 becomes
 * GONE11. Its details can be opened, but offerPurchase looks only at info and refuses it.
 */
const codeOf = ({ id, info }: Product) => info?.code ?? `GONE${id}`;

call('GET /payments/ota/my/getCountryList', 'guest', ({ user }): BillingCountry[] =>
  products.all(user.id).flatMap((product) => {
    // Only countries have a phoneCode. The empty array makes flatMap drop the other products.
    const { id, name, picture: imageURL, phoneCode } = product;
    return phoneCode ? { id, name, imageURL, phoneCode, code: codeOf(product) } : [];
  }),
);

call<{ type: 'topup' | 'bill'; subType: string }>(
  'POST /payments/ota/my/getProvidersList',
  'guest',
  ({ user, body: { subType } }): BillingProvider[] =>
    products
      .all(user.id)
      .filter(({ kind }) => kind === subType)
      .map((product) => ({
        id: product.id,
        code: codeOf(product),
        name: product.name,
        imageUrl: product.picture,
      })),
);

call<{ isGameTopup: boolean; providerCode: string }>(
  'POST /payments/ota/my/topup/product/details',
  'customer',
  ({ user, body }) => {
    const product = products.all(user.id).find((one) => codeOf(one) === body.providerCode);
    // The kind has to agree with the flag in both directions: a game asked for as a normal top-up
    // is refused too.
    if (!product || (product.kind === 'game') !== body.isGameTopup) refuse('This product does not exist.');
    const { info, kind, convenienceFee } = product;
    // In the form in which the number is written at home.
    const userNumber = user.phoneNumber?.replace(/^\+60/, '0');
    // Fills in the customer's own number only where a phone number is wanted. NJOI is of the kind
    // 'prepaid' but is left out. "+60123456789" becomes "0123456789", while a number with another
    // calling code keeps its plus sign and gives null.
    const isPhone = ['prepaid', 'data', 'phone'].includes(kind) && info?.code !== 'NJOI';
    return { info, convenienceFee, userNumber: isPhone && userNumber?.startsWith('0') ? userNumber : null };
  },
);

call('GET /payments/ota/my/checkbalance', 'customer', () => ({ balance: SELLING_BALANCE }));

call<{ providerCode: string; phoneNumber: string }>(
  'POST /payments/ota/my/topup/data/packages',
  'customer',
  ({ body: { phoneNumber } }) => {
    // The same function checks the package at payment, so what is listed here is also what is
    // accepted there.
    const packages = packagesFor(phoneNumber);
    if (packages.length === 0) refuse('There are no packages for this number.');
    return { packages };
  },
);

/** The README tells which accounts play what. */
call<{ providerCode: string; accountNumber: string }>(
  'POST /payments/ota/my/topup/validate/provider',
  'customer',
  ({ body: { accountNumber } }): BillDetails => {
    const customer_name = 'Aina Yusof';
    // The last character alone decides. Note that outstanding is a number in two replies and a
    // text in the default one, so the app has to cope with both.
    switch (accountNumber.slice(-1)) {
      case '9':
        return refuse('Invalid account number.');
      case '0':
        return { message: 'This account is valid.', customer_name, outstanding: 0, accountNumber };
      case '8':
        return { message: 'Please pay by the 25th.', customer_name, outstanding: 120, accountNumber };
      default:
        return { message: 'This account is valid.', customer_name, outstanding: '45.30', accountNumber };
    }
  },
);

call<BillingPaymentRequest>('POST /payments/ota/my/topup/bill', 'customer', ({ user, body }) => {
  // Building the offer checks nothing yet; the refusals come from its price and make.
  sell(user.id, body, 'bill', offerPurchase(body, user.id));
  return done('Your payment has been accepted.');
});

sellAtBank('billing', offerPurchase);

/** The newest first. */
call<{ search_text?: string; status: string }>(
  'POST /payments/ota/my/transactions/getByUserId/:limit/:page',
  'customer',
  ({ user, params, body: { search_text = '', status: wanted } }) => {
    // The search minds upper and lower case, and the empty default matches every name. The filter
    // makes a new array, so sorting it leaves the stored order alone.
    const found = purchases
      .all(user.id)
      .filter(({ name, status }) => name.includes(search_text) && (wanted === 'all' || status === wanted))
      .sort(newestFirst);
    return paged(found, params, ({ userNumber, ...transaction }) => transaction);
  },
);

call('GET /payments/ota/my/transactions/detail/:id', 'customer', ({ user, params }) => {
  // userNumber steers the sandbox and is no part of the app's transaction, so it is taken out here
  // as in the list.
  const { userNumber, ...transaction } = purchases.get(params.id, user.id);
  return transaction;
});
