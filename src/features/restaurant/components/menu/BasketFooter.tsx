/*
 * Offers two ways on from the current order: the basket button opens the cart and the wide button,
 * which carries the total, goes on to confirm the order. Everything shown comes from the order
 * summary passed in, so the footer has no state of its own.
 */
import { StyleSheet } from 'react-native';
import basket from '@/assets/visuals/basket.png';
import { borderRadius, colors } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { Button } from '@/core/ui/Button';
import { CountBadge, withCount } from '@/core/ui/CountBadge';
import { FooterBar } from '@/core/ui/FooterBar';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { ringgit } from '@/core/utils/money';
import { useAppNavigation } from '@/core/utils/routes';
import type { LocalOrderSummary } from '../../localOrderApi';

/**
 * Both routes get the order's id, but under different names: orderId for the cart and id for the
 * confirmation. Only the cart also needs the restaurant.
 */
type Props = { restaurantId: number; order: LocalOrderSummary };

/** Sticky footer with the cart's total and the way to the checkout. */
export function BasketFooter({ restaurantId, order: { id, itemsCount, totalPayable } }: Props) {
  const t = useTranslate();
  const navigation = useAppNavigation();

  // The item count is given twice, in the badge for the eye and in the label for screen readers.
  return (
    <FooterBar>
      <Press
        aria-label={withCount('Basket', itemsCount)}
        onPress={() => navigation.navigate('MyCart', { restaurantId, orderId: id })}
        style={styles.basket}
      >
        <Picture source={basket} fit="contain" tintColor={colors.primary} style={styles.picture} />
        <CountBadge count={itemsCount} />
      </Press>
      <Button
        label={`${ringgit(totalPayable)} - ${t('restaurant.checkout')}`}
        onPress={() => navigation.navigate('ConfirmOrder', { id })}
        buttonStyle={styles.button}
      />
    </FooterBar>
  );
}

/**
 * The basket keeps its fixed size and the checkout button fills the rest of the row.
 */
const styles = StyleSheet.create({
  basket: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: borderRadius.lg,
  },
  picture: { width: 28, height: 28 },
  button: { flex: 1 },
});
