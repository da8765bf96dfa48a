/*
 * Stacks the handover part of the confirmation, chosen from the restaurant's closure state and the
 * two pickup flags. The top holds a closed band, a pickup-only band or the mode switch, and a note
 * about later orders can follow. Below come the pickup rows or the delivery time, not both.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/core/config/theme';
import type { OrderRestaurant } from '../../types';
import { OrderBar } from '../delivery/OrderBar';
import { RestaurantCloseNote } from '../delivery/RestaurantCloseNote';
import { ScheduleDeliveryOption } from '../delivery/ScheduleDeliveryOption';
import { SelfPickupOnlyNote } from '../delivery/SelfPickupOnlyNote';
import { SelfPickupOptions } from '../delivery/SelfPickupOptions';

type Props = { restaurant: OrderRestaurant; isPickupOnly: boolean; isSelfPickup: boolean };

/** Delivery or pickup, and the time: as much choice as the restaurant's state allows. */
export function DeliveryChoice({ restaurant, isPickupOnly, isSelfPickup }: Props) {
  const { closureType, isOpen } = restaurant;
  // Hides the switch and the delivery time. A self-pickup still shows its address then, because
  // `SelfPickupOptions` drops only its time row.
  const takesNothing = closureType === 'close_until_reopen';
  return (
    <View style={styles.block}>
      {takesNothing && <RestaurantCloseNote restaurantDetails={restaurant} />}
      {!takesNothing && (isPickupOnly ? <SelfPickupOnlyNote /> : <OrderBar />)}
      {!takesNothing && closureType !== null && isOpen === 0 && (
        <RestaurantCloseNote isSchedulePossible restaurantDetails={restaurant} />
      )}
      {isSelfPickup && <SelfPickupOptions restaurantDetails={restaurant} />}
      {!isSelfPickup && !takesNothing && <ScheduleDeliveryOption restaurantDetails={restaurant} />}
    </View>
  );
}

const styles = StyleSheet.create({ block: { backgroundColor: colors.white } });
