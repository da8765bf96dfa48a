import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { Button } from '@/core/ui/Button';
import { cardFrame } from '@/core/ui/cardFrame';
import { useAppNavigation } from '@/core/utils/routes';
import { showError } from '@/core/utils/showError';
import { ParcelSummary } from './components/parcel/ParcelSummary';
import { parcelEnds } from './parcelEnds';
import { rateCourier } from './rateCourier';
import type { ParcelOrderSummary, ParcelStatus } from './types';

/** Statuses in which a courier has the parcel, or is on the way to get it. */
const TRACKABLE: ParcelStatus[] = [
  'pickup_assigned',
  'rider_accepted',
  'picked_up',
  'in_transit',
  'out_for_delivery',
];

/** A parcel in a list of orders. */
export function ExpressOnDemandOrderCard({ order }: { order: ParcelOrderSummary }) {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const { id, status, trackingNumber, isRated } = order;
  const isDelivered = status === 'delivered';

  function track() {
    if (TRACKABLE.includes(status)) return navigation.navigate('LiveTracking', { id: trackingNumber });
    const reason = parcelEnds.includes(status) ? t('express.orderCard.toastUntrackable') : NOT_YET;
    showError(reason, { visibleFor: 3000 });
  }

  return (
    <View style={parcelCard}>
      <ParcelSummary parcel={order} pin={order.pin} />
      <View style={styles.buttons}>
        {!isDelivered && status !== 'cancelled' && (
          <Button
            label={t('express.orderCard.liveTracking')}
            onPress={track}
            buttonStyle={[styles.button, styles.outlined]}
            textStyle={[styles.label, styles.outlinedLabel]}
          />
        )}
        <Button
          label={t('express.orderCard.viewDetails')}
          onPress={() => navigation.navigate('OnDemandParcelDetails', { id })}
          buttonStyle={[styles.button, styles.outlined]}
          textStyle={[styles.label, styles.outlinedLabel]}
        />
        {isDelivered && (
          <Button
            label={t(isRated ? 'express.orderCard.rated' : 'express.orderCard.rating')}
            disabled={Boolean(isRated)}
            onPress={() => rateCourier(order)}
            buttonStyle={[styles.button, Boolean(isRated) && styles.done]}
            textStyle={[styles.label, Boolean(isRated) && styles.doneLabel]}
          />
        )}
      </View>
    </View>
  );
}

const NOT_YET =
  'Rider is not assigned for your order yet. You can track your order after a rider is assigned or has picked up your parcel.';

/** Also for its placeholder. */
export const parcelCard = {
  ...cardFrame,
  marginTop: 12,
  marginHorizontal: 16,
  padding: 16,
  gap: 16,
} as const;

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1, height: 36, borderWidth: 1, borderColor: colors.primary },
  outlined: { backgroundColor: colors.white },
  done: { backgroundColor: colors.card, borderColor: colors.card },
  label: { fontFamily: fonts.semiBold, fontSize: fontSizes.sm },
  outlinedLabel: { color: colors.primary },
  doneLabel: { color: colors.placeholder },
});
