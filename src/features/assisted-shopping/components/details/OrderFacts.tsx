import { StyleSheet } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { openWebLink } from '@/core/platform/links';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { OrderSection } from '@/core/ui/OrderSection';
import { Press } from '@/core/ui/Press';
import { ValueRow } from '@/core/ui/ValueRow';
import { formatDate } from '@/core/utils/times';
import { isPaid } from '../../status';
import type { RuvoTandleParcel } from '../../types';
import { FactRow, PinRow } from '../FactRow';
import { StatusChip } from '../StatusChip';

/** What the customer sent, when, and how to collect it. */
export function OrderFacts({ order }: { order: RuvoTandleParcel }) {
  const t = useTranslate();
  const { status, trackingId, trackingLinkUrl, pin, dateAdded, paymentTypeName, name, cityName } = order;
  const trackingLabel = t('ruvoTandle.details.trackingId');
  const orderDate = formatDate(dateAdded, 'dd MMMM yyyy, hh:mm a');
  return (
    <OrderSection sign="text-box-outline" title={t('ruvoTandle.details.orderDetails')}>
      <FactRow label={t('ruvoTandle.details.status')}>
        <StatusChip status={status} />
      </FactRow>
      {trackingLinkUrl ? (
        <FactRow label={trackingLabel}>
          <Press
            hitSlop={8}
            // Not in the app: there, Android would let the courier's page use the camera without asking.
            onPress={() => openWebLink(trackingLinkUrl).catch(() => {})}
            style={styles.link}
          >
            <CustomText style={styles.linkText}>{trackingId || '—'}</CustomText>
            <Icon name="open-in-new" size={16} color={colors.primary} />
          </Press>
        </FactRow>
      ) : (
        <ValueRow label={trackingLabel} value={trackingId || '—'} />
      )}
      <PinRow label={t('ruvoTandle.details.pin')} pin={pin} />
      <ValueRow label={t('ruvoTandle.details.orderDate')} value={orderDate || '—'} />
      {isPaid(status) && paymentTypeName && (
        <ValueRow
          label={t('ruvoTandle.details.payment')}
          value={paymentTypeName === 'cod' ? t('ruvoTandle.details.payAtCounter') : paymentTypeName}
        />
      )}
      <ValueRow label={t('ruvoTandle.details.courier')} value={name || '—'} />
      <ValueRow label={t('ruvoTandle.details.shippedTo')} value={cityName || '—'} />
    </OrderSection>
  );
}

const styles = StyleSheet.create({
  link: { maxWidth: '75%', flexDirection: 'row', alignItems: 'center', gap: 4 },
  linkText: {
    minWidth: 0,
    flexShrink: 1,
    color: colors.primary,
    fontFamily: fonts.medium,
    fontSize: fontSizes.base,
    textAlign: 'right',
    textDecorationLine: 'underline',
  },
});
