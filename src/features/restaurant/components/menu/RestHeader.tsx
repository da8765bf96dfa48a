/*
 * Draws the restaurant's name above a row with its stars, average, review count and an information
 * button. It keeps no state: the profile supplies the values, and both pressable parts open the
 * RestaurantInfo screen with the restaurant's id. They differ only in the route parameters.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';
import { StarRating } from '@/core/ui/StarRating';
import { useAppNavigation } from '@/core/utils/routes';
import type { RestaurantProfile } from '../../types';

type Props = { id: number; restaurant: RestaurantProfile };

/**
 * A missing or zero average counts as 0, so the stars get 0 and the text reads "0.0"; 4.26 reads
 * "4.3".
 */
export function RestHeader({ id, restaurant: { name, avgRating, totalRating } }: Props) {
  const navigation = useAppNavigation();
  // The count is capped to keep the row short: 999 shows as "999", 1000 as "999+". The reviews
  // press adds defaultIndex 1, while the information button leaves the choice of index to the
  // screen.
  return (
    <View style={styles.block}>
      <CustomText role="heading" numberOfLines={1} style={styles.name}>
        {name}
      </CustomText>
      <View style={styles.row}>
        <StarRating rating={avgRating || 0} />
        <CustomText style={styles.average}>{(avgRating || 0).toFixed(1)}</CustomText>
        <Press hitSlop={12} onPress={() => navigation.navigate('RestaurantInfo', { id, defaultIndex: 1 })}>
          <CustomText style={styles.reviews}>({totalRating > 999 ? '999+' : totalRating} reviews)</CustomText>
        </Press>
        <Press
          aria-label="Information"
          hitSlop={8}
          onPress={() => navigation.navigate('RestaurantInfo', { id })}
          style={styles.information}
        >
          <Icon name="information-outline" size={30} color={colors.muted} />
        </Press>
      </View>
    </View>
  );
}

/**
 * The block has a fixed height, so the name must stay on one line. The automatic left margin
 * pushes the information button to the far edge.
 */
const styles = StyleSheet.create({
  block: { height: 60, marginTop: 16, paddingHorizontal: 16, justifyContent: 'space-between' },
  name: { color: colors.textMain, fontFamily: fonts.bold, fontSize: fontSizes['2xl'] },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  average: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  reviews: { color: colors.textMuted, fontSize: fontSizes.base },
  information: { marginLeft: 'auto' },
});
