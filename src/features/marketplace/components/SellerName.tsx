/*
 * Shows a shop's name after a store icon, with a check mark for a verified seller. The mark must
 * be asked for; `CheckoutItems` passes only the name.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';

/** The heading above the items of one shop. */
export function SellerName({ name, isVerified = false }: { name: string; isVerified?: boolean }) {
  return (
    <View style={styles.row}>
      <Icon name="store-outline" size={18} color={colors.textMain} />
      <CustomText numberOfLines={1} style={styles.name}>
        {name}
      </CustomText>
      {isVerified && <Icon name="check-decagram" size={15} color={colors.primary} />}
    </View>
  );
}

/**
 * With `flexShrink` a long name is cut short to leave room for the mark, while a short one keeps
 * the mark close beside it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1, color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
});
