import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { setRestaurantId, setRestLocation } from '@/core/store/checkoutSlice';
import { useUserId } from '@/core/store/currentUser';
import { useAppDispatch, useAppSelector } from '@/core/store/store';
import { ActivityModal } from '@/core/ui/ActivityModal';
import { CustomText } from '@/core/ui/CustomText';
import { commonStyles } from '@/core/ui/commonStyles';
import { ScreenFooter } from '@/core/ui/ScreenFooter';
import { ringgit, roundToSen } from '@/core/utils/money';
import { useAppNavigation, useParams } from '@/core/utils/routes';
import { showToast } from '@/core/utils/showToast';
import type { OrderMenuLine } from '@/features/restaurant/types';
import { toCostRequest } from '../../foodBasket';
import type { FoodOrder } from '../../types';
import { toFoodPrice, useFoodPrice } from '../../useFoodPrice';
import { useLostVoucher } from '../checkout/useLostVoucher';
import { usePickupOnly } from '../delivery/usePickupOnly';
import { CartLines } from '../lines/CartLines';
import { UpdateMenuItemModal } from '../lines/UpdateMenuItemModal';
import { ConfirmSummary } from './ConfirmSummary';
import { DeliveryChoice } from './DeliveryChoice';
import { useMisfit } from './useMisfit';
import { useOrderLines } from './useOrderLines';

type Props = {
  order: FoodOrder;
  reload: () => void;
  /** A newer version of the order is being loaded. */
  isReloading: boolean;
};

/** The body of `ConfirmOrderV2`. Every change asks for a new price. */
export function Confirmation({ order, reload, isReloading }: Props) {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const { id, reOrder = false } = useParams('ConfirmOrder');
  const userId = useUserId();
  const checkout = useAppSelector((state) => state.checkout);
  const restaurant = order.restaurantInfo;
  const isPickupOnly = usePickupOnly(restaurant);
  const isSelfPickup = checkout.isSelfPickup || isPickupOnly;
  const cart = { orderId: id, restaurantId: restaurant.id, userId };
  // Placing the order clears the checkout.
  const isPlaced = checkout.restaurantId === null;

  const begin = useEffectEvent(() => {
    dispatch(setRestaurantId(restaurant.id));
    dispatch(setRestLocation({ lat: restaurant.lat, lng: restaurant.lng }));
  });
  useEffect(() => begin(), []);

  const { lines, changeQuantity, release, isPausing, isDeleting } = useOrderLines(order.menuData, {
    cart,
    reOrder,
    isPlaced,
  });
  const misfit = useMisfit(restaurant);
  const [edited, setEdited] = useState<OrderMenuLine | null>(null);
  const [usePoints, setUsePoints] = useState(false);

  const { price, isPending, isKnown, confirmPrice, isConfirming } = useFoodPrice({
    request: toCostRequest({
      orderId: reOrder ? null : id,
      restaurantId: restaurant.id,
      userId,
      lines,
      voucherId: checkout.voucher?.id ?? null,
      usePoints,
      isSelfPickup,
    }),
    // An order that is placed again has no price at first.
    initialPrice: toFoodPrice({ totalPayable: 0, ...(!reOrder && order) }),
    isPaused: isPausing || isReloading || !lines.length || isPlaced,
  });
  useLostVoucher(price, isKnown ? price : null);

  function closeEditor(isChanged: boolean) {
    if (edited && isChanged) {
      release(edited);
      setUsePoints(false);
      reload();
    }
    setEdited(null);
  }

  function chooseVoucher() {
    // A dish that was just added counts, although its price is still on the way.
    const subtotal = lines.reduce((sum, { commissionedPrice }) => sum + commissionedPrice, 0);
    const total = price.totalPayable + price.maxDiscountPrice + subtotal - price.totalMenuItem;
    const restaurantId = restaurant.id;
    navigation.navigate('Discounts', {
      openFromCheckout: true,
      restaurantId,
      totalPayable: roundToSen(total),
    });
  }

  async function proceed() {
    if (!lines.length) return showToast('error', 'Error', t('confirmOrder.validation.emptyCart'));
    if (misfit) return showToast('error', t('common.error'), misfit, 3000);
    const confirmed = isKnown ? price : await confirmPrice();
    if (!confirmed) return;
    const orderDetails = { ...confirmed, usePoints, menuItems: lines };
    navigation.navigate('FoodCheckout', { id, reOrder, restaurantInfo: restaurant, orderDetails });
  }

  return (
    <>
      <View style={commonStyles.flex}>
        <CartLines
          lines={lines}
          onPress={reOrder ? undefined : setEdited}
          onChange={changeQuantity}
          canSwipe={!reOrder || lines.length > 1}
          header={
            <>
              <DeliveryChoice
                restaurant={restaurant}
                isPickupOnly={isPickupOnly}
                isSelfPickup={isSelfPickup}
              />
              <CustomText role="heading" style={styles.restaurant}>
                {restaurant.name}
              </CustomText>
            </>
          }
          footer={
            <ConfirmSummary
              price={price}
              lineCount={lines.length}
              usePoints={usePoints}
              onUsePointsChange={setUsePoints}
              hasFittingVouchers={order.discounts > 0}
              onVoucherPress={chooseVoucher}
            />
          }
        />
      </View>
      <ScreenFooter
        primaryLabel={`Confirm Payment & Address  •  ${ringgit(price.totalPayable)}`}
        loading={isPending && lines.length > 0}
        disabled={isDeleting || restaurant.closureType === 'close_until_reopen'}
        onPrimaryPress={proceed}
      />
      {edited && <UpdateMenuItemModal cart={cart} line={edited} lines={lines} onClose={closeEditor} />}
      <ActivityModal isVisible={isDeleting || isConfirming} />
    </>
  );
}

const styles = StyleSheet.create({
  restaurant: {
    marginTop: 12,
    paddingTop: 16,
    paddingHorizontal: 16,
    color: colors.textMain,
    fontFamily: fonts.bold,
    fontSize: fontSizes.lg,
    backgroundColor: colors.white,
  },
});
