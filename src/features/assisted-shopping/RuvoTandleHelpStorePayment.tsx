import { useState } from 'react';
import { useTranslate } from '@/core/i18n/useTranslate';
import { ActivityModal } from '@/core/ui/ActivityModal';
import { Container } from '@/core/ui/Container';
import { Header } from '@/core/ui/Header';
import { ScreenFooter } from '@/core/ui/ScreenFooter';
import { ScreenScroll } from '@/core/ui/ScreenScroll';
import { useAppNavigation, useParams } from '@/core/utils/routes';
import { usePaymentMethod } from '@/features/wallet/usePaymentMethod';
import { PaymentMethodRow } from './components/payment/PaymentMethodRow';
import { PaymentSummary } from './components/payment/PaymentSummary';
import { NO_CHOICES, type PaymentChoices, possibleChoices } from './components/payment/paymentChoices';
import { ServiceAddons } from './components/payment/ServiceAddons';
import { useOrderPayment } from './components/payment/useOrderPayment';
import { RuvoTandleOrderbar } from './components/RuvoTandleOrderbar';
import { useGetRuvoTandleOrdersQuery } from './ordersApi';

/** Pays for a parcel that has been weighed, with the services that the customer adds to it. */
export function RuvoTandleHelpStorePayment() {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const { parcelId, addonPrices = {} } = useParams('RuvoTandleHelpStorePayment');
  const { records: ongoing } = useGetRuvoTandleOrdersQuery('on-going');
  const others = ongoing.filter(({ id }) => id !== parcelId);
  const possible = (choices: PaymentChoices) =>
    possibleChoices(
      choices,
      others.map(({ id }) => id),
    );
  const [wanted, setWanted] = useState(NO_CHOICES);
  const choices = possible(wanted);
  const [chosenMethod, setChosenMethod] = useState<string | null>(null);
  const method = usePaymentMethod(chosenMethod);
  const { price, isPending, isReadable, isPaying, canLeave, confirm } = useOrderPayment(
    choices,
    method?.code,
  );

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
        onPrimaryPress={confirm}
      />
      <ActivityModal isVisible={isPending || isPaying} canLeave={canLeave} isParcel />
    </Container>
  );
}
