/*
 * Shows the cart button of a header, with a badge on its corner when the user's cart gives one,
 * and opens the cart on a tap.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fonts } from '@/core/config/theme';
import { useAppSelector } from '@/core/store/store';
import { CustomText } from '@/core/ui/CustomText';
import { useAppNavigation } from '@/core/utils/routes';
import { cartBadge } from './cartBadge';
import { HeaderButton } from './HeaderButton';

export function CartButton() {
  const navigation = useAppNavigation();
  // Without a badge this must be null, undefined or false: a 0 would pass through `&&` and be
  // drawn as bare text.
  const badge = useAppSelector(({ auth }) => cartBadge(auth.user));
  return (
    <HeaderButton label="Cart" icon="cart-outline" onPress={() => navigation.navigate('OrderCart')}>
      {badge && (
        <View style={styles.badge}>
          <CustomText style={styles.count}>{badge}</CustomText>
        </View>
      )}
    </HeaderButton>
  );
}

/**
 * The badge overhangs the corner and lets touches through to the button.
 */
const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: -2,
    right: -4,
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.primaryDark,
    borderWidth: 1,
    borderColor: colors.white,
    borderRadius: 10,
    pointerEvents: 'none',
  },
  count: { color: colors.white, fontFamily: fonts.medium, fontSize: 10 },
});
