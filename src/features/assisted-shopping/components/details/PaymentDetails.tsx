import { StyleSheet } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { CustomText } from '@/core/ui/CustomText';
import { OrderSection } from '@/core/ui/OrderSection';
import { ValueRow } from '@/core/ui/ValueRow';
import { ringgit } from '@/core/utils/money';
import type { RuvoTandleParcel } from '../../types';
import { FactRow } from '../FactRow';

/** What the order costs, and for which car its service is. */
export function PaymentDetails({ order }: { order: RuvoTandleParcel }) {
  const t = useTranslate();
  const fees = [
    { name: 'serviceFee', amount: order.storeServicePrice },
    { name: 'zavitoProtection', amount: order.zavitoProtectionPrice },
    { name: 'doubleWrapping', amount: order.cartDoubleWrappingProtectionPrice },
    { name: 'bundleItem', amount: order.cartBundleItemPrice },
    { name: 'throwAwayPacking', amount: order.cartThrowAwayPackingPrice },
    { name: 'helpReturnItem', amount: order.cartHelpReturnDefectiveItemCourierPrice },
    { name: 'dropOffToCar', amount: order.cartDropOffToMyCarPrice },
  ] as const;
  return (
    <OrderSection sign="receipt-text-outline" title={t('ruvoTandle.details.paymentDetails')}>
      {fees.map(
        ({ name, amount }) =>
          Number(amount) > 0 && (
            <ValueRow key={name} label={t(`ruvoTandle.details.${name}`)} value={ringgit(amount)} />
          ),
      )}
      {order.carNo && <ValueRow label={t('ruvoTandle.details.carNo')} value={order.carNo} />}
      {order.carBrand && <ValueRow label={t('ruvoTandle.details.carBrand')} value={order.carBrand} />}
      <FactRow label={t('ruvoTandle.details.total')}>
        <CustomText style={styles.total}>{ringgit(order.totalPrice)}</CustomText>
      </FactRow>
    </OrderSection>
  );
}

const styles = StyleSheet.create({
  total: { color: colors.primary, fontFamily: fonts.bold, fontSize: fontSizes.xl },
});
