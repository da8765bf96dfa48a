import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { Container } from '@/core/ui/Container';
import { CustomText } from '@/core/ui/CustomText';
import { EmptyState } from '@/core/ui/EmptyState';
import { Header } from '@/core/ui/Header';
import { Icon } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';
import { ignoreTapsForAMoment } from '@/core/ui/WindowTop';
import { ringgit } from '@/core/utils/money';
import { useAppNavigation } from '@/core/utils/routes';
import { countItems, groupCart, totalsOf, VOUCHER_VALUE } from './cartRules';
import { CartSeller } from './components/CartSeller';
import { PayFooter } from './components/PayFooter';
import { SummaryCard } from './components/SummaryCard';
import { SAMPLE_CART } from './tables/sampleCart';
import { useOpenTab } from './useOpenTab';

/** The cart lives in its tab and starts from the sample whenever the marketplace is opened. */
export function MarketplaceCart() {
  const navigation = useAppNavigation();
  const openTab = useOpenTab();
  const [lines, setLines] = useState(SAMPLE_CART);
  const [hasVoucher, setHasVoucher] = useState(true);
  const groups = groupCart(lines);
  const count = countItems(lines);
  const totals = totalsOf(groups, hasVoucher);

  if (count === 0) {
    return (
      <Container>
        <Header heading="My Cart" />
        <EmptyState
          picture="cart-outline"
          title="Your cart is empty"
          text="Browse the marketplace and add items to your cart"
          button={{ label: 'Start Shopping', onPress: () => openTab('MarketplaceHome') }}
        />
      </Container>
    );
  }

  function checkOut() {
    const items = lines.map(({ id, title, price, qty, seller }) => ({ id, title, price, qty, seller }));
    navigation.navigate('MarketplaceCheckout', { items, ...totals });
  }

  return (
    <Container>
      <Header heading={`My Cart (${count})`} />
      <ScrollView contentContainerStyle={styles.content}>
        {groups.map((group) => (
          <CartSeller
            key={group.seller}
            group={group}
            onQuantityChange={(id, qty) =>
              setLines(lines.map((line) => (line.id === id ? { ...line, qty } : line)))
            }
            onRemove={(id) => {
              ignoreTapsForAMoment();
              setLines(lines.filter((line) => line.id !== id));
            }}
          />
        ))}
        <Press onPress={() => setHasVoucher(!hasVoucher)} style={styles.voucher}>
          <Icon
            name="ticket-percent-outline"
            size={20}
            color={hasVoucher ? colors.primary : colors.textMuted}
          />
          <CustomText style={[styles.voucherText, hasVoucher && styles.applied]}>
            {hasVoucher ? `Voucher applied — ${ringgit(VOUCHER_VALUE)} off` : 'Apply a voucher'}
          </CustomText>
          <Icon name={hasVoucher ? 'close-circle' : 'chevron-right'} size={18} color={colors.textMuted} />
        </Press>
        <SummaryCard
          title="Order Summary"
          totals={totals}
          labels={{
            subtotal: `Subtotal (${count} item${count === 1 ? '' : 's'})`,
            delivery: `Delivery (${groups.length} seller${groups.length === 1 ? '' : 's'})`,
          }}
        />
      </ScrollView>
      <PayFooter
        label="Total"
        total={totals.total}
        button={{ icon: 'lock-outline', label: `Checkout (${count})`, onPress: checkOut }}
      />
    </Container>
  );
}

const styles = StyleSheet.create({
  content: { padding: 16, gap: 12 },
  voucher: {
    padding: 14,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    backgroundColor: colors.surface,
    borderWidth: 1,
    borderColor: colors.surfaceDark,
    borderRadius: borderRadius['2xl'],
  },
  voucherText: { flex: 1, color: colors.textMuted, fontSize: fontSizes.sm },
  applied: { color: colors.primary, fontFamily: fonts.medium },
});
