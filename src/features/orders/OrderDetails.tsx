import { StyleSheet } from 'react-native';
import locationAddress from '@/assets/visuals/locationAddress.png';
import note from '@/assets/visuals/note.png';
import { colors, fontSizes } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { Container } from '@/core/ui/Container';
import { CustomText } from '@/core/ui/CustomText';
import { Header } from '@/core/ui/Header';
import { Loaded } from '@/core/ui/Loaded';
import { OrderSection } from '@/core/ui/OrderSection';
import { ScreenScroll } from '@/core/ui/ScreenScroll';
import { Timeline } from '@/core/ui/Timeline';
import { isYes } from '@/core/utils/isYes';
import { useAppNavigation, useParams } from '@/core/utils/routes';
import { foodCardLabels, foodTimelineLabels } from '@/core/utils/statusLabels';
import { useGetOrderDetailsQuery } from '@/features/checkout/orderDetailsApi';
import type { FoodOrder } from '@/features/checkout/types';
import { OrderCharges } from '@/features/tracking/OrderCharges';
import { OrderLines } from '@/features/tracking/OrderLines';
import { detailsCharges } from './components/details/detailsCharges';
import { OrderActions } from './components/details/OrderActions';
import { OrderFooter } from './components/details/OrderFooter';
import { OrderInformation } from './components/details/OrderInformation';
import { useOrderAgain } from './components/useOrderAgain';
import { DeliveredBy } from './DeliveredBy';

/** Details of a food order that was delivered or cancelled. Ongoing orders are shown by `TrackOrder`. */
export function OrderDetails() {
  const { id } = useParams('OrderDetails');
  const t = useTranslate();
  const navigation = useAppNavigation();
  const query = useGetOrderDetailsQuery(id);

  return (
    <Container>
      <Header heading={t('foodOrderDetails.orderDetails')} showBackIcon onBackPress={navigation.goBack} />
      <Loaded
        query={query}
        failed={t('foodOrderDetails.loadError')}
        retryText={t('foodOrderDetails.tapToRetry')}
      >
        {(order) => <Order order={order} />}
      </Loaded>
    </Container>
  );
}

function Order({ order }: { order: FoodOrder }) {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const startAgain = useOrderAgain();
  const { id, restaurantInfo, riderInfo, menuData, deletedMenuData } = order;

  const rate = () => navigation.navigate('OrderRating', { orderId: id });
  const orderAgain = () => startAgain(id);
  const canRequestInvoice = isYes(order.canRequestEinvoice);
  const requestInvoice = canRequestInvoice
    ? () => navigation.navigate('Einvoice', { orderId: id, order, orderType: 'food' })
    : undefined;

  return (
    <>
      <Timeline
        steps={(order.timeLogs ?? []).map(({ id, status, time }) => ({
          id,
          time,
          label: foodTimelineLabels[status] ?? foodCardLabels[status] ?? status,
        }))}
      />
      <ScreenScroll showsVerticalScrollIndicator={false} style={styles.page}>
        {order.status === 'delivered' && (
          <OrderActions order={order} onRate={rate} onOrderAgain={orderAgain} onInvoice={requestInvoice} />
        )}
        {order.orderType === 'delivery' && (
          <OrderSection sign={locationAddress} title={t('foodOrderDetails.deliveryTo')}>
            <CustomText style={styles.address}>{order.userInfo.address}</CustomText>
            {riderInfo && <DeliveredBy name={riderInfo.name} photo={riderInfo.profileImage} />}
          </OrderSection>
        )}
        <OrderSection sign="silverware-fork-knife" title={restaurantInfo.name}>
          <OrderLines lines={menuData} />
        </OrderSection>
        <OrderCharges rows={detailsCharges(order, t)} total={order.totalPayable} />
        <OrderInformation order={order} onInvoice={requestInvoice} />
        {deletedMenuData.length > 0 && (
          <OrderSection sign={note} title={t('foodOrderDetails.removedItem')} color={colors.danger}>
            <OrderLines lines={deletedMenuData} areRemoved />
          </OrderSection>
        )}
      </ScreenScroll>
      <OrderFooter order={order} onRate={rate} onOrderAgain={orderAgain} />
    </>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  address: { color: colors.muted, fontSize: fontSizes.base, lineHeight: 20 },
});
