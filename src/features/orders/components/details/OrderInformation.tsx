import { StyleSheet, View } from 'react-native';
import noteSign from '@/assets/visuals/note.png';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';
import { ValueRow } from '@/core/ui/ValueRow';
import { formatDate } from '@/core/utils/times';
import type { FoodOrder } from '@/features/checkout/types';
import { OrderSection } from '@/features/tracking/OrderSection';

type Props = { order: FoodOrder; onInvoice?: () => void };

export function OrderInformation({ order, onInvoice }: Props) {
  const t = useTranslate();
  const { id, dateAdded, cutleryPrice = 0, note } = order;
  return (
    <OrderSection sign={noteSign} title={t('foodOrderDetails.orderDetails')}>
      <ValueRow label={t('foodOrderDetails.orderId')} value={String(id)} />
      <ValueRow label={t('foodOrderDetails.orderTime')} value={formatDate(dateAdded, 'hh:mm a')} />
      {cutleryPrice > 0 && <ValueRow label={t('foodOrderDetails.cutlery')} value="Cutlery Provided" />}
      {onInvoice && (
        <Press hitSlop={6} onPress={onInvoice} style={styles.invoice}>
          <CustomText style={styles.label}>E-Invoice</CustomText>
          <View style={styles.request}>
            <CustomText style={styles.requestText}>Request Now</CustomText>
            <Icon name="chevron-right" size={20} color={colors.primary} />
          </View>
        </Press>
      )}
      <ValueRow label={t('foodOrderDetails.note')} value={note || t('foodOrderDetails.none')} />
    </OrderSection>
  );
}

const styles = StyleSheet.create({
  invoice: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  label: { color: colors.textMuted, fontSize: fontSizes.base },
  request: { marginRight: -6, flexDirection: 'row', alignItems: 'center' },
  requestText: { color: colors.primary, fontFamily: fonts.medium, fontSize: fontSizes.base },
});
