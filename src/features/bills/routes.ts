/*
 * Names the screens for bills and top-ups with the params that each one takes, and ties every name
 * to a component that is imported lazily. The purchase screens receive a whole product, so they
 * can show it at once, and `useNewestProduct` later replaces parts of it in the same params. The
 * two screens for mobile top-ups also wait for the phone number rules.
 */
import { lazyScreen } from '@/core/ui/lazyScreen';
import type { Screens } from '@/core/utils/routes';
import { loadNumbersAbroad } from './components/purchase/numbersAbroad';
import type { BillingProduct, ProductSource } from './types';

/** What kind of top-up the customer is on the way to. */
type TopupChoiceParams = {
  option?: 'rudTopup' | 'gameTopup';
  type?: 'topup';
  subType?: 'prepaid' | 'data' | 'game';
};

/** A product of a provider, as the purchase screens open with it. */
export type ProductParams = BillingProduct & { providerName: string; source: ProductSource };

/** `phoneCode` is the calling code of a country abroad. */
type TopupProductParams = ProductParams & { phoneCode?: number };

/**
 * `sellers` takes its keys from these names, and they are kept with a purchase, so a renamed route
 * has to be renamed there as well. Where `undefined` is allowed, a screen can be opened without
 * params.
 */
export type BillsRoutes = {
  ServiceArea: TopupChoiceParams | undefined;
  TopupType: Pick<TopupChoiceParams, 'option'> | undefined;
  ChooseCountry: TopupChoiceParams | undefined;
  ChooseProvider: TopupChoiceParams | undefined;
  MobileCredit: TopupProductParams;
  MobileData: TopupProductParams;
  Bill: undefined;
  PhoneBillOrder: ProductParams;
  UtilityBillOrder: ProductParams;
  GameTopup: ProductParams;
  BillingAndTopupHistory: undefined;
  BillingAndTopupHistoryDetails: { id: number };
};

/**
 * `numberAbroad` can't wait for its rules while a number is typed, so they are loaded together
 * with `MobileCredit` and `MobileData`. Whichever opens second finds them in place.
 */
export const billsScreens: Screens<BillsRoutes> = {
  TopupType: lazyScreen(() => import('./TopupType').then((m) => m.TopupType)),
  ServiceArea: lazyScreen(() => import('./ServiceAreaSelection').then((m) => m.ServiceAreaSelection)),
  ChooseCountry: lazyScreen(() => import('./CountrySelection').then((m) => m.CountrySelection)),
  ChooseProvider: lazyScreen(() => import('./ProviderSelection').then((m) => m.ProviderSelection)),
  MobileCredit: lazyScreen(() =>
    Promise.all([import('./MobileCredit'), loadNumbersAbroad()]).then(([m]) => m.MobileCredit),
  ),
  MobileData: lazyScreen(() =>
    Promise.all([import('./MobileData'), loadNumbersAbroad()]).then(([m]) => m.MobileData),
  ),
  Bill: lazyScreen(() => import('./Bill').then((m) => m.Bill)),
  PhoneBillOrder: lazyScreen(() => import('./BillPayment').then((m) => m.PhoneBillPayment)),
  UtilityBillOrder: lazyScreen(() => import('./BillPayment').then((m) => m.UtilityBillPayment)),
  GameTopup: lazyScreen(() => import('./GameTopup').then((m) => m.GameTopup)),
  BillingAndTopupHistory: lazyScreen(() =>
    import('./BillingAndTopupHistory').then((m) => m.BillingAndTopupHistory),
  ),
  BillingAndTopupHistoryDetails: lazyScreen(() =>
    import('./BillingAndTopupHistoryDetails').then((m) => m.BillingAndTopupHistoryDetails),
  ),
};
