import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { useUserId } from '@/core/store/currentUser';
import { Container } from '@/core/ui/Container';
import { withCount } from '@/core/ui/CountBadge';
import { commonStyles } from '@/core/ui/commonStyles';
import { LoadError } from '@/core/ui/LoadError';
import { Spoken } from '@/core/ui/Spoken';
import { alertEmitter } from '@/core/utils/emitters';
import { ringgit } from '@/core/utils/money';
import { useParams } from '@/core/utils/routes';
import { ActionBar } from './components/menu/ActionBar';
import { BasketFooter } from './components/menu/BasketFooter';
import { closureAlert } from './components/menu/closure';
import { MenuListHeader } from './components/menu/MenuListHeader';
import { RestaurantMenu } from './components/menu/RestaurantMenu';
import { type LocalOrderSummary, useGetCheckLocalOrderExistQuery } from './localOrderApi';
import {
  useGetRestaurantCategoriesAndMenuQuery,
  useGetRestaurantNeccessaryDetailsQuery,
} from './restaurantApi';
import type { RestaurantProfile } from './types';
import { useGetVouchersQuery } from './vouchersApi';

/** A restaurant's page with its menu, and a footer when the customer has a cart there. */
export function RestaurantDetailsV2() {
  const { id, headerImage } = useParams('RestaurantDetails');
  const t = useTranslate();
  const userId = useUserId();
  const details = useGetRestaurantNeccessaryDetailsQuery({ user_id: userId, rest_id: id });
  const menu = useGetRestaurantCategoriesAndMenuQuery({ restaurantId: id });
  // Loaded together with the menu, which would jump if they came later.
  const { records: vouchers } = useGetVouchersQuery(id);
  const { data: order, isError: isOrderUnknown } = useGetCheckLocalOrderExistQuery(id);
  const scrollY = useSharedValue(0);
  const restaurant = details.data;
  const isLoading = menu.isPending || (!restaurant && details.isFetching);
  useClosureAlert(restaurant);

  return (
    <Container includeTopSafeArea={false}>
      {isLoading || restaurant ? (
        <View style={commonStyles.flex}>
          <RestaurantMenu
            restaurantId={id}
            categories={isLoading ? null : (menu.data ?? [])}
            listHeader={
              <MenuListHeader
                id={id}
                headerImage={headerImage}
                restaurant={isLoading ? null : restaurant}
                vouchers={vouchers}
              />
            }
            scrollY={scrollY}
          />
        </View>
      ) : (
        <LoadError
          message={t('restaurant.failedToLoad')}
          retryText={t('common.tapToRetry')}
          onRetry={details.refetch}
        />
      )}
      {order !== undefined && <Spoken text={order?.id ? basketText(order) : ''} />}
      {!isLoading && restaurant && !!order?.id && !isOrderUnknown && (
        <BasketFooter restaurantId={id} order={order} />
      )}
      <ActionBar
        restaurantId={id}
        restaurant={restaurant}
        scrollY={scrollY}
        solid={isLoading || !restaurant}
      />
    </Container>
  );
}

const basketText = ({ itemsCount, totalPayable }: LocalOrderSummary) =>
  `${withCount('Basket', itemsCount)}, ${ringgit(totalPayable)}`;

/** Shows an alert while the restaurant is closed, and again when the reason changes. */
function useClosureAlert(restaurant: RestaurantProfile | null | undefined) {
  const t = useTranslate();
  const alert = restaurant && closureAlert(restaurant, t);
  const title = alert?.title;
  const message = alert?.message;
  const isInFront = useIsFocused();
  const told = useRef<string>(undefined);

  useEffect(() => {
    if (!isInFront || message === told.current) return;
    told.current = message;
    // The former reason no longer holds.
    alertEmitter.emit('closeAlert', TOPIC);
    if (!title || !message) return;
    alertEmitter.emit('showAlert', {
      type: 'info',
      title,
      message,
      topic: TOPIC,
      overlayColor: `${colors.black}80`,
      titleStyle: { fontFamily: fonts.semiBold, fontSize: fontSizes.lg },
      messageStyle: { fontFamily: fonts.medium, fontSize: fontSizes.base },
    });
  }, [title, message, isInFront]);
}

const TOPIC = 'closedRestaurant';
