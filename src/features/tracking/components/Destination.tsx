import { StyleSheet, View } from 'react-native';
import person from '@/assets/visuals/user.png';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { disc } from '@/core/ui/disc';
import { Icon } from '@/core/ui/Icon';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { handleNavigate } from '@/core/utils/phoneApps';
import type { FoodOrder } from '@/features/checkout/types';

/** The delivery address, or the restaurant's for self-pickup. */
export function Destination({ order }: { order: FoodOrder }) {
  const { orderType, restaurantInfo, userInfo } = order;
  if (orderType === 'pickup') {
    return (
      <View style={styles.row}>
        <CustomText style={[styles.address, styles.fill]}>{restaurantInfo.address}</CustomText>
        <Press
          aria-label="Show the way"
          hitSlop={4}
          onPress={() => handleNavigate(restaurantInfo.lat, restaurantInfo.lng)}
          style={styles.way}
        >
          <Icon name="map-marker-outline" size={24} color={colors.white} />
        </Press>
      </View>
    );
  }
  return (
    <>
      <CustomText style={styles.address}>{userInfo.address}</CustomText>
      <View style={styles.row}>
        <Picture source={userInfo.profileUrl} fallback={person} style={styles.face} />
        <CustomText style={[styles.name, styles.fill]}>
          {`${userInfo.name}  |  ${userInfo.phoneNumber}`}
        </CustomText>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  fill: { flex: 1 },
  address: { color: colors.muted, fontSize: fontSizes.base, lineHeight: 20 },
  face: { width: 32, height: 32, borderRadius: 16 },
  name: { color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.base },
  way: disc(44, colors.primary),
});
