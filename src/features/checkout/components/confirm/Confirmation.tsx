import type { UseQueryResult } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { startCheckout } from '@/core/store/checkoutSlice';
import { useUserId } from '@/core/store/currentUser';
import { useAppDispatch } from '@/core/store/store';
import { ActivityModal } from '@/core/ui/ActivityModal';
import { CustomText } from '@/core/ui/CustomText';
import { commonStyles } from '@/core/ui/commonStyles';
import { ScreenFooter } from '@/core/ui/ScreenFooter';
import { ringgit, roundToSen } from '@/core/utils/money';
import { useAppNavigation, useParams } from '@/core/utils/routes';
import { showError } from '@/core/utils/showError';
import { AwaitedPayment } from '@/features/payments/AwaitedPayment';
import type { OrderMenuLine } from '@/features/restaurant/types';
import { beforeDiscounts, toCostRequest, toFoodPrice } from '../../foodBasket';
import type { FoodOrder } from '../../types';
import { useCheckout } from '../../useCheckout';
import { useFoodPrice } from '../../useFoodPrice';
import { useLostVoucher } from '../checkout/useLostVoucher';
import { usePickupOnly } from '../delivery/usePickupOnly';
import { CartLines } from '../lines/CartLines';
import { UpdateMenuItemModal } from '../lines/UpdateMenuItemModal';
import { ConfirmSummary } from './ConfirmSummary';
import { DeliveryChoice } from './DeliveryChoice';
import { useConfirmedDishes } from './useConfirmedDishes';
import { useMisfit } from './useMisfit';
import { useOrderLines } from './useOrderLines';

type Props = {
  order: FoodOrder;
  reload: UseQueryResult<FoodOrder | null>['refetch'];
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
  const { identity, isUnderWay, voucher, usePoints, choose, ...checkout } = useCheckout();
  const restaurant = order.restaurantInfo;
  const cart = { orderId: id, restaurantId: restaurant.id, userId };

  // What was chosen for a cart before stays.
  const begin = useEffectEvent(() => {
    if (!isUnderWay) dispatch(startCheckout(identity));
  });
  useEffect(() => begin(), []);
  const isPickupOnly = usePickupOnly(restaurant);
  const isSelfPickup = checkout.isSelfPickup || isPickupOnly;

  const { lines, outdated, changeQuantity, flush, release, isPausing, isDeleting } = useOrderLines(
    order.menuData,
    { cart, reOrder, reload },
  );
  const misfit = useMisfit(restaurant, outdated);
  const [edited, setEdited] = useState<OrderMenuLine | null>(null);

  const { price, isPending, isKnown, confirmPrice, isConfirming } = useFoodPrice({
    request: toCostRequest({
      orderId: reOrder ? null : id,
      restaurantId: restaurant.id,
      userId,
      lines,
      voucherId: voucher?.id ?? null,
      usePoints,
      isSelfPickup,
    }),
    // An order that is placed again has no price at first.
    initialPrice: toFoodPrice({ totalPayable: 0, ...(!reOrder && order) }),
    isPaused: isPausing || isReloading || !lines.length || !isUnderWay,
  });
  useLostVoucher(price, isKnown ? price : null);

  const { confirmDishes } = useConfirmedDishes(lines);

  // A dish has got another price since the cart was loaded.
  const sum = roundToSen(lines.reduce((amount, { commissionedPrice }) => amount + commissionedPrice, 0));
  const isRepriced = !reOrder && isKnown && price.totalMenuItem !== sum;
  const followPrices = useEffectEvent(reload);
  useEffect(() => {
    if (isRepriced) followPrices();
  }, [isRepriced]);

  /** What the editor sends must come after all that was tapped before. */
  function edit(line: OrderMenuLine) {
    flush();
    setEdited(line);
  }

  function closeEditor(isChanged: boolean) {
    if (edited && isChanged) {
      release(edited);
      choose({ usePoints: false });
    }
    setEdited(null);
  }

  function chooseVoucher() {
    // A dish that was just added counts, although its price is still on the way.
    const total = beforeDiscounts(price) + (isKnown ? 0 : sum - price.totalMenuItem);
    navigation.navigate('Discounts', {
      openFromCheckout: identity,
      restaurantId: restaurant.id,
      totalPayable: roundToSen(total),
    });
  }

  async function proceed() {
    if (!lines.length) return showError(t('confirmOrder.validation.emptyCart'));
    if (misfit) return showError(misfit, { visibleFor: 3000 });
    const confirmed = isKnown ? price : await confirmPrice();
    if (!confirmed || !navigation.isFocused()) return;
    confirmDishes();
    const orderDetails = { ...confirmed, menuItems: lines };
    navigation.navigate('FoodCheckout', { id, reOrder, restaurantInfo: restaurant, orderDetails });
  }

  return (
    <>
      <View style={commonStyles.flex}>
        <CartLines
          lines={lines}
          onPress={reOrder ? undefined : edit}
          onChange={changeQuantity}
          canSwipe={!reOrder || lines.length > 1}
          header={
            <>
              <AwaitedPayment kind="food" subject={{ id: identity }} />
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
              onUsePointsChange={(usePoints) => choose({ usePoints })}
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
      {edited && (
        <UpdateMenuItemModal
          cart={cart}
          pressed={edited}
          lines={lines}
          reload={reload}
          onClose={closeEditor}
        />
      )}
      <ActivityModal isVisible={isDeleting || isConfirming} onLeave={navigation.goBack} />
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
