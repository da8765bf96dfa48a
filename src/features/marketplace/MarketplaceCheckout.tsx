/*
 * Lays out the checkout from the amounts and items handed over as route parameters. withDefaults
 * completes these first, so the cards below can rely on each field being there. The payment choice
 * lives in this screen's state and goes no further than the payment card. Placing the order just
 * opens the orders tab.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '@/core/config/theme';
import { Container } from '@/core/ui/Container';
import { Header } from '@/core/ui/Header';
import { ScreenScroll } from '@/core/ui/ScreenScroll';
import { useAppNavigation, useParams } from '@/core/utils/routes';
import { withDefaults } from './cartRules';
import { CheckoutItems } from './components/checkout/CheckoutItems';
import { InfoCard } from './components/checkout/InfoCard';
import { PaymentCard, type PaymentOption } from './components/checkout/PaymentCard';
import { PayFooter } from './components/PayFooter';
import { feeText, SummaryCard } from './components/SummaryCard';
import { useOpenTab } from './useOpenTab';

/** A demonstration: nothing is paid or stored, and the cart stays as it was. */
export function MarketplaceCheckout() {
  // The container leaves out its top inset, so the white header takes it as padding and its
  // background reaches the screen's upper edge. The bottom inset goes to the pay footer.
  const { top, bottom } = useSafeAreaInsets();
  const navigation = useAppNavigation();
  const openTab = useOpenTab();
  // Items go to their own card, while the rest, subtotal, delivery, discount and total, stays
  // together for the summary and the footer. Opened with a subtotal of 20 and a delivery of 5
  // alone, the screen shows a total of 25 and an empty item list.
  const { items, ...totals } = withDefaults(useParams('MarketplaceCheckout'));
  const [payment, setPayment] = useState<PaymentOption>('cod');

  return (
    <Container includeTopSafeArea={false}>
      <View style={[styles.header, { paddingTop: top }]}>
        <Header heading="Checkout" showBackIcon onBackPress={navigation.goBack} />
      </View>
      <ScreenScroll contentContainerStyle={styles.content}>
        <InfoCard
          icon="map-marker-outline"
          title="Delivery address"
          text="21, Jalan Example · Kuala Lumpur · 50450"
          canBePressed
        />
        <InfoCard
          icon="truck-fast-outline"
          title="Delivery"
          text="Standard · 2–4 days"
          value={feeText(totals.delivery)}
        />
        <PaymentCard chosen={payment} onChoose={setPayment} />
        <CheckoutItems items={items} />
        <SummaryCard
          title="Order summary"
          totals={totals}
          labels={{ subtotal: 'Subtotal', delivery: 'Delivery' }}
        />
      </ScreenScroll>
      <PayFooter
        label="Payable"
        total={totals.total}
        inset={bottom}
        button={{
          icon: 'check-circle-outline',
          label: 'Place Order',
          // Nothing from this screen is passed along, neither the items nor the payment choice.
          onPress: () => openTab('MarketplaceOrders'),
        }}
      />
    </Container>
  );
}

/**
 * The gap spaces the cards, so none of them needs a margin of its own.
 */
const styles = StyleSheet.create({
  header: {
    paddingBottom: 8,
    backgroundColor: colors.white,
    borderBottomWidth: 1,
    borderColor: colors.surfaceDark,
  },
  content: { padding: 16, gap: 12 },
});
