import { StyleSheet, View } from 'react-native';
import noteSign from '@/assets/visuals/note.png';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';
import { formatDate } from '@/core/utils/times';
import type { FoodOrder } from '@/features/checkout/types';
import { OrderRows } from '@/features/tracking/OrderRows';
import { OrderSection } from '@/features/tracking/OrderSection';

type Props = { order: FoodOrder; onInvoice?: () => void };

export function OrderInformation({ order, onInvoice }: Props) {
  const t = useTranslate();
  const { id, dateAdded, cutleryPrice = 0, note } = order;
  return (
    <OrderSection sign={noteSign} title={t('foodOrderDetails.orderDetails')}>
      <OrderRows
        rows={[
          { label: t('foodOrderDetails.orderId'), value: String(id) },
          { label: t('foodOrderDetails.orderTime'), value: formatDate(dateAdded, 'hh:mm a') },
          ...(cutleryPrice > 0 ? [{ label: t('foodOrderDetails.cutlery'), value: 'Cutlery Provided' }] : []),
        ]}
      />
      {onInvoice && (
        <Press hitSlop={6} onPress={onInvoice} style={[styles.row, styles.invoice]}>
          <CustomText style={styles.label}>E-Invoice</CustomText>
          <View style={styles.request}>
            <CustomText style={styles.requestText}>Request Now</CustomText>
            <Icon name="chevron-right" size={20} color={colors.primary} />
          </View>
        </Press>
      )}
      <View style={styles.row}>
        <CustomText style={styles.label}>{t('foodOrderDetails.note')}</CustomText>
        <CustomText style={styles.note}>{note || t('foodOrderDetails.none')}</CustomText>
      </View>
    </OrderSection>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  invoice: { alignItems: 'center' },
  label: { color: colors.textMuted, fontSize: fontSizes.base },
  request: { marginRight: -6, flexDirection: 'row', alignItems: 'center' },
  requestText: { color: colors.primary, fontFamily: fonts.medium, fontSize: fontSizes.base },
  note: {
    flex: 1,
    color: colors.textMain,
    fontFamily: fonts.medium,
    fontSize: fontSizes.base,
    textAlign: 'right',
  },
});
