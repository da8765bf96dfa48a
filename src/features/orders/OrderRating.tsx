import { StackActions, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { useAppSelector } from '@/core/store/store';
import { Container } from '@/core/ui/Container';
import { ErrorState } from '@/core/ui/ErrorState';
import { Header } from '@/core/ui/Header';
import { Icon } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';
import { alertEmitter } from '@/core/utils/emitters';
import { useAppNavigation, useCloseScreen, useParams } from '@/core/utils/routes';
import { RestaurantStep } from './components/rating/RestaurantStep';
import { RiderStep } from './components/rating/RiderStep';
import { useAnswer } from './components/rating/useAnswer';
import { type OrderRatingInfo, useCancelRating, useGetOrderForRatingQuery } from './ratingApi';

/** Rates a food order: first the rider, then the restaurant with its dishes. A self-pickup has no rider. */
export function OrderRating() {
  const t = useTranslate();
  const waitingOrder = useAppSelector(({ auth }) => auth.lastOrderRating);
  const { orderId = waitingOrder ?? 0 } = useParams('OrderRating');
  const { data, isLoadingError, refetch } = useGetOrderForRatingQuery(orderId);
  const order = data ?? unknownOrder;
  const [isRiderRated, setIsRiderRated] = useState(false);
  const isRidersTurn = !isRiderRated && order.info.orderType === 'delivery';
  const answer = useAnswer(isRidersTurn ? order.tags.rider : order.tags.restaurant);
  const { mutate: cancelRating } = useCancelRating();
  const leave = useLeave();

  function goOnWithRestaurant() {
    answer.clear();
    setIsRiderRated(true);
  }

  function askToCancel() {
    alertEmitter.emit('showAlert', {
      type: 'confirm',
      title: t('orderRating.cancelRating.title'),
      message: t('orderRating.cancelRating.message'),
      confirmText: t('orderRating.cancelRating.confirm'),
      cancelText: t('alert.doNotCancel'),
      onConfirm() {
        cancelRating({ orderId });
        leave();
      },
    });
  }

  const restaurantTitle = isRiderRated
    ? 'orderRating.header.combinedTitle'
    : 'orderRating.header.restaurantTitle';
  return (
    <Container enableKeyboardAvoiding>
      <Header
        heading={t(isRidersTurn ? 'orderRating.header.title' : restaurantTitle)}
        RightComponent={
          <Press aria-label="Close" hitSlop={12} onPress={askToCancel}>
            <Icon name="close" size={24} color={colors.muted} />
          </Press>
        }
      />
      {isLoadingError && (
        <View style={styles.notice}>
          <ErrorState message={t('foodOrderDetails.loadError')} onRetry={refetch} />
        </View>
      )}
      {isRidersTurn ? (
        <RiderStep
          orderId={orderId}
          order={order}
          isKnown={Boolean(data)}
          answer={answer}
          onRated={goOnWithRestaurant}
        />
      ) : (
        <RestaurantStep orderId={orderId} order={order} answer={answer} onRated={leave} />
      )}
    </Container>
  );
}

/** When the app starts with a rating, there is no screen to go back to. */
function useLeave() {
  const navigation = useAppNavigation();
  const closeScreen = useCloseScreen();
  const { key } = useRoute();
  return () => {
    const { key: target, routes } = navigation.getState();
    if (routes[0].key === key) navigation.dispatch({ ...StackActions.replace('Main'), target });
    else closeScreen();
  };
}

/**
 * Lets the customer begin while the order is still loading. If it has no rider, the answer so far counts for the
 * restaurant. So it can't be sent yet.
 */
const unknownOrder: OrderRatingInfo = {
  info: {
    orderType: 'delivery',
    riderName: '',
    riderProfileUrl: '',
    restaurantName: '',
    restaurantProfileUrl: '',
    menuItems: [],
  },
  tags: { rider: [], restaurant: [], menu_item: [] },
};

const styles = StyleSheet.create({ notice: { padding: 16 } });
