/*
 * Lets the customer add services to a weighed parcel, asks for the price of that combination and
 * pays it. The screen keeps two things in state, the wanted services and the chosen payment
 * method. The possible choices are derived from them and from the ongoing orders on each render.
 * Those choices go into the price request, and the resulting price goes to the summary and to
 * `useOrderPayment`.
 */
import { useState } from 'react';
import { useTranslate } from '@/core/i18n/useTranslate';
import { useAppSelector } from '@/core/store/store';
import { ActivityModal } from '@/core/ui/ActivityModal';
import { Container } from '@/core/ui/Container';
import { Header } from '@/core/ui/Header';
import { ScreenFooter } from '@/core/ui/ScreenFooter';
import { ScreenScroll } from '@/core/ui/ScreenScroll';
import { useAppNavigation, useParams } from '@/core/utils/routes';
import { showError } from '@/core/utils/showError';
import { usePaymentMethod } from '@/features/payments/usePaymentMethod';
import { usePrice } from '@/features/payments/usePrice';
import { PaymentMethodRow } from './components/payment/PaymentMethodRow';
import { PaymentSummary } from './components/payment/PaymentSummary';
import {
  NO_CHOICES,
  type PaymentChoices,
  possibleChoices,
  sumOf,
  toPriceRequest,
} from './components/payment/paymentChoices';
import { ServiceAddons } from './components/payment/ServiceAddons';
import { useOrderPayment } from './components/payment/useOrderPayment';
import { RuvoTandleOrderbar } from './components/RuvoTandleOrderbar';
import { DEFAULT_CITY } from './components/request/requestRules';
import { useGetRuvoTandleOrdersQuery } from './ordersApi';
import { calculateRuvoTandlePrice } from './paymentApi';

/** Pays for a parcel that has been weighed, with the services that the customer adds to it. */
export function RuvoTandleHelpStorePayment() {
  const t = useTranslate();
  const navigation = useAppNavigation();
  // The defaults apply to undefined. `addonPrices` is undefined when the details screen could not
  // fetch the prices, and the empty object lets the page open all the same.
  const {
    parcelId,
    addonPrices = {},
    serviceFee = 0,
    zavitoProtectionFee = 0,
    collectionPoint,
  } = useParams('RuvoTandleHelpStorePayment');
  const cityId = useAppSelector(({ helpStore }) => helpStore.selectedCityId ?? DEFAULT_CITY);
  const { records: ongoing } = useGetRuvoTandleOrdersQuery('on-going');
  // Other ongoing parcels at the same collection point, without the one being paid. When parcel 7
  // at A is paid and 7 and 8 are at A and 9 is at B, only 8 remains. The addresses are compared
  // exactly, so the parameter must be the unaltered `warehouseAddress`.
  const others = ongoing.filter(
    ({ id, warehouseAddress }) => id !== parcelId && warehouseAddress === collectionPoint,
  );
  const possible = (choices: PaymentChoices) =>
    possibleChoices(
      choices,
      others.map(({ id }) => id),
    );
  // Holds what the customer asked for, which may no longer fit once the list of other parcels
  // changes. Read `choices` for pricing and paying. A change from `ServiceAddons` is merged over
  // the possible part of the earlier state, and the changed fields win.
  const [wanted, setWanted] = useState(NO_CHOICES);
  const choices = possible(wanted);
  // Null means that the customer has not picked a method on this screen.
  const [chosenMethod, setChosenMethod] = useState<string | null>(null);
  const method = usePaymentMethod(chosenMethod);

  // The protection goes into the request as yes or no, not as an amount: a fee of 10 gives true
  // and a fee of 0 gives false.
  const { price, isPending, isReadable, confirmPrice, refresh } = usePrice({
    request: { orderId: parcelId, ...toPriceRequest(choices, cityId, zavitoProtectionFee > 0) },
    ask: calculateRuvoTandlePrice,
    totalOf: sumOf,
    initialPrice: {
      totalPrice: 0,
      order: { id: parcelId, status: 'payment_pending', storeServicePrice: serviceFee },
    },
    tell: () =>
      showError(t('ruvoTandle.checkout.failedToCalculate'), { title: t('ruvoTandle.checkout.error') }),
  });
  // Takes the same `choices` and `cityId` as the price request above. Keep them the same in both
  // places, or the customer would pay for another combination than the one priced.
  const { payOrder, isPaying, canLeave } = useOrderPayment({
    choices,
    cityId,
    method: method?.code,
    price,
    confirmPrice,
    refresh,
  });

  return (
    <Container enableKeyboardAvoiding>
      <Header heading={t('confirmOrder.header.title')} showBackIcon onBackPress={navigation.goBack} />
      <ScreenScroll bounces={false}>
        <RuvoTandleOrderbar />
        <PaymentMethodRow method={method} onChoose={setChosenMethod} />
        <ServiceAddons
          prices={addonPrices}
          others={others}
          choices={choices}
          onChange={(changed) => setWanted((before) => ({ ...possible(before), ...changed }))}
        />
        <PaymentSummary price={price} />
      </ScreenScroll>
      <ScreenFooter
        primaryLabel={t('common.confirm')}
        loading={isPending || isPaying || !isReadable}
        onPrimaryPress={payOrder}
      />
      <ActivityModal isVisible={isPending || isPaying} canLeave={canLeave} isParcel />
    </Container>
  );
}
