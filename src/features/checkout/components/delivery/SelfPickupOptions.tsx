/*
 * Shows when and where the customer fetches the order: a time row with its divider, then the
 * address with a link that opens the way there through `handleNavigate`. With a `closureType` of
 * `close_until_reopen` the time row and divider go, while the address stays.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { Icon } from '@/core/ui/Icon';
import { handleNavigate } from '@/core/utils/phoneApps';
import type { OrderRestaurant } from '../../types';
import { OptionRow } from './OptionRow';
import { TimeOption } from './TimeOption';

/** Time and address of a self-pickup. */
export function SelfPickupOptions({ restaurantDetails }: { restaurantDetails: OrderRestaurant }) {
  const t = useTranslate();
  // The address is only displayed. The link goes by `lat` and `lng`, so all three must describe
  // the same place.
  const { closureType, address, lat, lng } = restaurantDetails;
  return (
    <>
      {closureType !== 'close_until_reopen' && (
        <>
          <TimeOption
            label={t('pickupTime.label')}
            pickerTitle="Schedule"
            restaurantDetails={restaurantDetails}
          />
          <View style={styles.divider} />
        </>
      )}
      <OptionRow
        icon={<Icon name="map-marker-outline" size={24} color={colors.primary} />}
        label={t('pickupTime.pickupAddress')}
        value={address}
        link={t('pickupTime.locate')}
        onPress={() => handleNavigate(lat, lng)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  divider: { height: 1, marginHorizontal: 16, backgroundColor: colors.mutedBorder },
});
