import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/core/i18n/useTranslate';
import { TotalRow } from '@/core/ui/TotalRow';
import { ValueRow } from '@/core/ui/ValueRow';
import { ringgit } from '@/core/utils/money';
import type { PricedOrder } from '../../paymentApi';
import { addons } from './addons';
import { sumOf } from './paymentChoices';

/** What the customer pays, and for what. */
export function PaymentSummary({ price }: { price: PricedOrder }) {
  const t = useTranslate();
  const fees = [
    { label: t('ruvoTandle.checkout.zavitoProtection'), amount: price.zavitoProtectionPrice },
    ...addons.map((addon) => ({
      label: t(`ruvoTandle.checkout.addons.${addon.text}.title`),
      amount: price[addon.price],
    })),
  ];
  return (
    <View style={styles.summary}>
      <ValueRow label={t('ruvoTandle.checkout.serviceFee')} value={ringgit(price.order.storeServicePrice)} />
      {fees.map(
        ({ label, amount = 0 }) =>
          amount > 0 && <ValueRow key={label} label={label} value={ringgit(amount)} />,
      )}
      <TotalRow
        label={t('ruvoTandle.checkout.total')}
        note={t('expressCheckout.taxNote')}
        total={sumOf(price)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ summary: { padding: 20, gap: 12 } });
