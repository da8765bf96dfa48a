import { StyleSheet } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { useUserId } from '@/core/store/currentUser';
import { ActivityModal } from '@/core/ui/ActivityModal';
import { CustomText } from '@/core/ui/CustomText';
import { PagedList } from '@/core/ui/PagedList';
import { Press } from '@/core/ui/Press';
import { alertEmitter } from '@/core/utils/emitters';
import { useClearCart, useGetCustomerCartQuery } from './cartsApi';
import { CartCard } from './components/carts/CartCard';
import { CartCardSkeleton } from './components/carts/CartCardSkeleton';
import { EmptyCart } from './components/carts/EmptyCart';
import type { SavedBasket } from './types';

/**
 * The list of the customer's carts, one per restaurant, without a header. `OrderCart` is the screen for it;
 * `CartBasket` shows a single cart.
 */
export function Cart() {
  const t = useTranslate();
  const userId = useUserId();
  const carts = useGetCustomerCartQuery(userId);
  const clear = useClearCart();

  const askToClear = () =>
    alertEmitter.emit('showAlert', {
      type: 'confirm',
      title: 'CLEAR CART',
      message: 'Are you sure you want to clear your cart?',
      confirmText: 'CLEAR',
      onConfirm: () => clear.mutate(userId),
    });

  return (
    <>
      <PagedList
        query={carts}
        renderItem={renderCart}
        keyExtractor={({ id }) => String(id)}
        header={
          carts.records.length > 0 ? (
            <Press hitSlop={8} onPress={askToClear} style={styles.clear}>
              <CustomText style={styles.clearText}>{t('myOrders.clearAll')}</CustomText>
            </Press>
          ) : undefined
        }
        skeleton={<CartCardSkeleton />}
        empty={<EmptyCart />}
        errorText={t('cart.failedToLoad')}
        contentContainerStyle={styles.content}
      />
      <ActivityModal isVisible={clear.isPending} />
    </>
  );
}

const renderCart = ({ item }: { item: SavedBasket }) => <CartCard cart={item} />;

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16 },
  clear: { alignSelf: 'flex-end', paddingVertical: 12 },
  clearText: { color: colors.primaryDark, fontFamily: fonts.medium, fontSize: fontSizes.base },
});
