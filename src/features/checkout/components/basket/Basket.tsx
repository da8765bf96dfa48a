import type { UseQueryResult } from '@tanstack/react-query';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { identityOf } from '@/core/store/checkoutSlice';
import { useUserId } from '@/core/store/currentUser';
import { ActivityModal } from '@/core/ui/ActivityModal';
import { Button } from '@/core/ui/Button';
import { CustomText } from '@/core/ui/CustomText';
import { commonStyles } from '@/core/ui/commonStyles';
import { FooterBar } from '@/core/ui/FooterBar';
import { Press } from '@/core/ui/Press';
import { alertEmitter } from '@/core/utils/emitters';
import { ringgit } from '@/core/utils/money';
import { useAppNavigation, useParams } from '@/core/utils/routes';
import { useOneRun } from '@/core/utils/useOneRun';
import { AwaitedPayment } from '@/features/payments/AwaitedPayment';
import { useGetCheckLocalOrderExistQuery } from '@/features/restaurant/localOrderApi';
import type { OrderMenuLine } from '@/features/restaurant/types';
import { CartLines } from '../lines/CartLines';
import { removeLines, sendQuantity, unavailableText } from '../lines/lineUpdates';
import { canBeOrdered } from '../lines/stock';
import { UpdateMenuItemModal } from '../lines/UpdateMenuItemModal';
import { useDeleteCart } from '../lines/useDeleteCart';
import { useLineChanges } from '../lines/useLineChanges';
import { useUnavailableLines } from '../lines/useUnavailableLines';

const ALERT_MS = 1000;
const CHECKOUT_MS = 1000;

type Props = { stored: OrderMenuLine[]; reload: UseQueryResult<OrderMenuLine[] | null>['refetch'] };

/** The dishes of a cart, and the button to its confirmation. */
export function Basket({ stored, reload }: Props) {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const userId = useUserId();
  const { orderId, restaurantId } = useParams('MyCart');
  const cart = { orderId, restaurantId, userId };

  const { data: order } = useGetCheckLocalOrderExistQuery(restaurantId);
  const { deleteCart, removeLast, isDeleting } = useDeleteCart(
    cart,
    async () => (await reload({ throwOnError: true })).data,
  );
  useUnavailableLines(stored, async (gone) => {
    if (gone.length) {
      await removeLines(cart, gone);
      const alert = { type: 'error', title: 'ZAVITO', message: unavailableText(gone, t) } as const;
      setTimeout(() => alertEmitter.emit('showAlert', alert), ALERT_MS);
    }
    if (!stored.some(canBeOrdered)) deleteCart();
  });
  const { lines, change, flush, isSending } = useLineChanges(stored.filter(canBeOrdered), {
    orderId,
    send: (line) => sendQuantity(cart, line),
    // Each change has begun to load the cart again.
    reload: () => reload({ cancelRefetch: false }),
  });
  const [edited, setEdited] = useState<OrderMenuLine | null>(null);
  const { isRunning: isLeaving, run } = useOneRun();
  const isBusy = isSending || isDeleting || isLeaving;

  /** What the editor sends must come after all that was tapped before. */
  function edit(line: OrderMenuLine) {
    flush();
    setEdited(line);
  }

  const changeQuantity = (line: OrderMenuLine, quantity: number) =>
    quantity < 1 && lines.length === 1 ? removeLast(line, { change, flush }) : change(line, quantity);

  const askToDelete = () =>
    alertEmitter.emit('showAlert', {
      type: 'confirm',
      title: t('cart.deleteOrderTitle'),
      message: t('cart.removeAllItemsMessage'),
      confirmText: t('cart.deleteButton'),
      onConfirm: deleteCart,
    });

  const checkOut = () =>
    run(async () => {
      const [isStored] = await Promise.all([flush(), new Promise((go) => setTimeout(go, CHECKOUT_MS))]);
      // It would take the place of whatever the customer has opened meanwhile.
      if (!isStored || !navigation.isFocused()) return;
      navigation.replace('ConfirmOrder', { id: order?.id ?? orderId });
    });

  return (
    <>
      <AwaitedPayment kind="food" subject={{ id: identityOf(orderId) }} />
      <View style={commonStyles.flex}>
        <CartLines
          lines={lines}
          onPress={edit}
          onChange={changeQuantity}
          header={
            <Press hitSlop={8} onPress={askToDelete} style={styles.clear}>
              <CustomText style={styles.clearText}>{t('cart.clearAll')}</CustomText>
            </Press>
          }
        />
      </View>
      <FooterBar>
        <Button
          label={`${ringgit(order?.totalPayable)} - ${t('cart.checkout')}`}
          disabled={isBusy}
          onPress={checkOut}
        />
      </FooterBar>
      {edited && (
        <UpdateMenuItemModal
          cart={cart}
          pressed={edited}
          lines={lines}
          reload={reload}
          onClose={() => setEdited(null)}
        />
      )}
      <ActivityModal isVisible={isBusy} onLeave={navigation.goBack} />
    </>
  );
}

const styles = StyleSheet.create({
  clear: { alignSelf: 'flex-end', paddingVertical: 12, paddingHorizontal: 16 },
  clearText: { color: colors.primaryDark, fontFamily: fonts.medium, fontSize: fontSizes.base },
});
