import { StyleSheet, View } from 'react-native';
import { colors } from '@/core/config/theme';
import type { OrderRestaurant } from '../../types';
import { OrderBar } from '../delivery/OrderBar';
import { RestaurantCloseNote } from '../delivery/RestaurantCloseNote';
import { ScheduleDeliveryOption } from '../delivery/ScheduleDeliveryOption';
import { SelfPickupOnlyNote } from '../delivery/SelfPickupOnlyNote';
import { SelfPickupOptions } from '../delivery/SelfPickupOptions';

type Props = { restaurant: OrderRestaurant; isSelfPickup: boolean };

/** Delivery or pickup, and the time: as much choice as the restaurant's state allows. */
export function DeliveryChoice({ restaurant, isSelfPickup }: Props) {
  const { closureType, isOpen } = restaurant;
  const takesNothing = closureType === 'close_until_reopen';
  return (
    <View style={styles.block}>
      {takesNothing && <RestaurantCloseNote restaurantDetails={restaurant} />}
      {!takesNothing && (isPickupOnly(restaurant) ? <SelfPickupOnlyNote /> : <OrderBar />)}
      {!takesNothing && closureType !== null && isOpen === 0 && (
        <RestaurantCloseNote isSchedulePossible restaurantDetails={restaurant} />
      )}
      {isSelfPickup && <SelfPickupOptions restaurantDetails={restaurant} />}
      {!isSelfPickup && !takesNothing && <ScheduleDeliveryOption restaurantDetails={restaurant} />}
    </View>
  );
}

/** The restaurant is open, but does not deliver at the moment. */
export function isPickupOnly({ rudStatusRestaurantClose, isOpen }: OrderRestaurant): boolean {
  return rudStatusRestaurantClose === 1 && isOpen === 1;
}

const styles = StyleSheet.create({ block: { backgroundColor: colors.white } });
