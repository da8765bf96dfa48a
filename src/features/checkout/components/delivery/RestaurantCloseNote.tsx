/*
 * Renders one of two notices: a gradient band if no order is possible, or a plain bordered strip
 * with the opening time if orders for later are. `DeliveryChoice` picks one with the flag.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSizes } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { CustomText } from '@/core/ui/CustomText';
import type { OrderRestaurant } from '../../types';
import { OrangeBand } from './OrangeBand';

type Props = { isSchedulePossible?: boolean; restaurantDetails: OrderRestaurant };

/** Says that the restaurant is closed. With `isSchedulePossible` it still takes orders for later. */
export function RestaurantCloseNote({ isSchedulePossible = false, restaurantDetails }: Props) {
  const t = useTranslate();
  // The flag defaults to false, so a caller that leaves it out gets the band, which doesn't use
  // `restaurantDetails`.
  if (!isSchedulePossible) {
    return (
      <OrangeBand title={t('restaurantStatus.closed.title')} message={t('restaurantStatus.closed.message')} />
    );
  }
  return (
    <View style={styles.note}>
      <CustomText style={styles.text}>
        {t('restaurantStatus.closed.scheduleMessage', { time: restaurantDetails.formattedOpeningTime })}
      </CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  note: {
    paddingHorizontal: 16,
    paddingVertical: 12,
    backgroundColor: colors.card,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: colors.line,
  },
  text: { color: colors.muted, fontSize: fontSizes.sm, textAlign: 'center' },
});
