/*
 * Shows one order, which arrives whole as a route parameter and is not looked up again. The
 * order's status decides which parts appear: the cancel reason, the delivery progress and the
 * footer's buttons. When the order is missing, the screen draws nothing and goes back by itself.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { colors, fontSizes } from '@/core/config/theme';
import { Container } from '@/core/ui/Container';
import { CustomText } from '@/core/ui/CustomText';
import { FooterBar } from '@/core/ui/FooterBar';
import { Header } from '@/core/ui/Header';
import { ScreenScroll } from '@/core/ui/ScreenScroll';
import { useAppNavigation, useParams } from '@/core/utils/routes';
import { Card } from './components/Card';
import { DeliveryAddress } from './components/orders/DeliveryAddress';
import { DeliveryStatus } from './components/orders/DeliveryStatus';
import { OrderedItems } from './components/orders/OrderedItems';
import { OrderHeading } from './components/orders/OrderHeading';
import { OrderTotals } from './components/orders/OrderTotals';
import { PillButton } from './components/orders/PillButton';

export function MarketplaceOrderDetail() {
  const navigation = useAppNavigation();
  const { order } = useParams('MarketplaceOrderDetail');
  // A plain boolean for the effect's dependencies, so that a new order object with the same
  // presence does not run the effect again.
  const isMissing = !order;

  // Navigation is a side effect and must wait until after the render. The effect also has to stand
  // above the early return, because React needs the same hooks in the same order on each render.
  useEffect(() => {
    if (isMissing) navigation.goBack();
  }, [isMissing, navigation]);

  // Covers the render before the effect has gone back, and narrows the type so that order can be
  // destructured below.
  if (!order) return null;
  // The step is compared with undefined further down, not tested for truthiness, so an active
  // order at step 0 still shows its delivery status. A completed or cancelled order hides it even
  // when a step is set.
  const { status, cancelReason, deliveryStep } = order;
  return (
    <Container>
      <Header heading="Order Detail" showBackIcon onBackPress={navigation.goBack} />
      <ScreenScroll contentContainerStyle={styles.content}>
        <Card>
          <OrderHeading order={order} />
          {status === 'cancelled' && cancelReason && (
            <CustomText style={styles.reason}>{`Reason: ${cancelReason}`}</CustomText>
          )}
        </Card>
        {status === 'active' && deliveryStep !== undefined && (
          <DeliveryStatus step={deliveryStep} trackingCode={order.trackingCode} />
        )}
        <OrderedItems items={order.items} />
        <DeliveryAddress />
        <OrderTotals order={order} />
      </ScreenScroll>
      <FooterBar>
        {status === 'active' && (
          <>
            <PillButton look="grey" label="Contact Support" />
            <PillButton look="danger" label="Cancel Order" />
          </>
        )}
        {status === 'completed' && (
          <>
            <PillButton look="outlined" label="Leave Review" />
            <PillButton look="filled" label="Buy Again" />
          </>
        )}
        {status === 'cancelled' && <PillButton look="filled" label="Reorder" />}
      </FooterBar>
    </Container>
  );
}

const styles = StyleSheet.create({
  content: { padding: 16, gap: 10 },
  reason: { color: colors.textMuted, fontSize: fontSizes.sm },
});
