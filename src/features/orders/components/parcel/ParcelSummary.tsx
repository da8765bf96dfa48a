import { StyleSheet, View } from 'react-native';
import courierAssignedState from '@/assets/visuals/courierAssignedState.webp';
import deliveredState from '@/assets/visuals/deliveredState.webp';
import outForDeliveryState from '@/assets/visuals/outForDeliveryState.webp';
import pendingState from '@/assets/visuals/pendingState.webp';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { CustomText } from '@/core/ui/CustomText';
import { Picture } from '@/core/ui/Picture';
import { parcelCardLabels } from '@/core/utils/statusLabels';
import { formatDate } from '@/core/utils/times';
import type { ParcelOrderSummary, ParcelStatus } from '../../types';

/** Progress pictures. When in doubt, the earlier one. */
const PROGRESS: Record<ParcelStatus, number> = {
  payment_pending: pendingState,
  pending: pendingState,
  cancelled: pendingState,
  pickup_assigned: courierAssignedState,
  rider_accepted: courierAssignedState,
  picked_up: outForDeliveryState,
  in_transit: outForDeliveryState,
  out_for_delivery: outForDeliveryState,
  failed_delivery: outForDeliveryState,
  returned: outForDeliveryState,
  delivered: deliveredState,
};

type Props = {
  parcel: Pick<ParcelOrderSummary, 'dateAdded' | 'status' | 'trackingNumber'>;
  pin?: ParcelOrderSummary['pin'];
};

export function ParcelSummary({ parcel, pin }: Props) {
  const t = useTranslate();
  const { dateAdded, status, trackingNumber } = parcel;
  return (
    <>
      <CustomText style={styles.date}>
        {t('express.orderCard.placedOn', {
          date: formatDate(dateAdded, 'dd MMMM yyyy'),
          time: formatDate(dateAdded, 'hh:mm a'),
        })}
      </CustomText>
      <View style={styles.row}>
        <View style={styles.pill}>
          <CustomText style={styles.status}>{parcelCardLabels[status] ?? status}</CustomText>
        </View>
        <View style={styles.numbers}>
          <CustomText style={styles.number}>{t('express.orderCard.id', { id: trackingNumber })}</CustomText>
          {pin !== undefined && (
            <CustomText style={styles.number}>{t('express.orderCard.pin', { pin })}</CustomText>
          )}
        </View>
      </View>
      <Picture source={PROGRESS[status] ?? pendingState} fit="contain" style={styles.progress} />
    </>
  );
}

const styles = StyleSheet.create({
  date: { color: colors.textMuted, fontSize: fontSizes.sm },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  pill: {
    paddingVertical: 6,
    paddingHorizontal: 12,
    backgroundColor: colors.surfaceDark,
    borderRadius: borderRadius.full,
  },
  // A status without a label shows its code.
  status: {
    color: colors.primaryDark,
    fontFamily: fonts.semiBold,
    fontSize: fontSizes.sm,
    textTransform: 'capitalize',
  },
  numbers: { flexShrink: 1, alignItems: 'flex-end', gap: 2 },
  number: { color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.sm },
  progress: { width: '100%', aspectRatio: 335 / 48 },
});
