import { useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import locationAddress from '@/assets/visuals/locationAddress.png';
import note from '@/assets/visuals/note.png';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { CustomText } from '@/core/ui/CustomText';
import { OrderSection } from '@/core/ui/OrderSection';
import { ScreenScroll } from '@/core/ui/ScreenScroll';
import { ValueRow } from '@/core/ui/ValueRow';
import { everyMinute } from '@/core/utils/everyMinute';
import { clockTime, formatDate } from '@/core/utils/times';
import type { FoodOrder } from '@/features/checkout/types';
import { OrderCharges } from '../OrderCharges';
import { OrderLines } from '../OrderLines';
import { Destination } from './Destination';
import { getHeadingText } from './headingAndAnimation';
import { StatusAnimation } from './StatusAnimation';
import { StatusNotice } from './StatusNotice';
import { TrackOrderTimeline } from './TrackOrderTimeline';
import { trackingCharges } from './trackingCharges';

/**
 * An order without a rider on the way: its status and all details. While a rider has it, `MapTrackView` is
 * shown.
 */
export function StatusView({ order }: { order: FoodOrder }) {
  const t = useTranslate();
  const { id, orderType, timeLogs, restaurantInfo, menuData, deletedMenuData } = order;
  const isForLater = useSyncExternalStore(everyMinute, () => isAcceptedForLater(order));
  const status = isForLater ? 'scheduled' : order.status;

  return (
    <ScreenScroll
      bounces={false}
      overScrollMode="never"
      showsVerticalScrollIndicator={false}
      style={styles.page}
    >
      <StatusAnimation status={status} />
      <View style={styles.panel}>
        <CustomText role="heading" style={styles.heading}>
          {getHeadingText(status, t)}
        </CustomText>
        <StatusNotice order={{ ...order, status }} />
        <TrackOrderTimeline orderType={orderType} timeLogs={timeLogs} />
        <OrderSection
          sign={locationAddress}
          title={t(orderType === 'pickup' ? 'trackOrder.pickFrom' : 'trackOrder.deliveryTo')}
        >
          <Destination order={order} />
        </OrderSection>
        <OrderSection sign="silverware-fork-knife" title={restaurantInfo.name}>
          <OrderLines lines={menuData} />
        </OrderSection>
        <OrderCharges rows={trackingCharges(order, t)} total={order.totalPayable} />
        <OrderSection sign={note} title={t('trackOrder.orderDetails')}>
          <ValueRow label={t('trackOrder.orderId')} value={String(id)} />
          <ValueRow label={t('trackOrder.orderTime')} value={formatDate(order.dateAdded, 'hh:mm a')} />
        </OrderSection>
        {deletedMenuData.length > 0 && (
          <OrderSection sign={note} title={t('trackOrder.removedItems')} color={colors.danger}>
            <OrderLines lines={deletedMenuData} areRemoved />
          </OrderSection>
        )}
      </View>
    </ScreenScroll>
  );
}

const HOUR_MS = 60 * 60_000;

/** Some restaurants accept an order the evening before. Nobody cooks it yet. */
const isAcceptedForLater = ({ status, scheduledTime }: FoodOrder) =>
  status === 'accepted' && clockTime(scheduledTime) - Date.now() > HOUR_MS;

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  panel: {
    marginTop: -20,
    paddingTop: 20,
    backgroundColor: colors.white,
    borderTopLeftRadius: borderRadius['3xl'],
    borderTopRightRadius: borderRadius['3xl'],
  },
  heading: {
    marginHorizontal: 16,
    marginBottom: 20,
    color: colors.textMain,
    fontFamily: fonts.semiBold,
    fontSize: fontSizes['2xl'],
    textAlign: 'center',
  },
});
