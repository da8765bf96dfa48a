import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import help from '@/assets/visuals/help.png';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { useAppSelector } from '@/core/store/store';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { openWhatsApp } from '@/core/utils/phoneApps';
import { useAppNavigation } from '@/core/utils/routes';
import type { FoodOrder } from '@/features/checkout/types';
import { isWithRider } from './isWithRider';
import { useCancelOrder } from './useCancelOrder';

/** Without the safe area above it. */
export const HEADER_HEIGHT = 50;

/** Lies over the map or the picture of an order. Until the order is there it leads back or to the support alone. */
export function TrackOrderHeader({ order }: { order?: FoodOrder }) {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const { top } = useSafeAreaInsets();
  const contact = useAppSelector(({ auth }) => auth.settings?.settings.CONTACT_NUMBER);

  return (
    <View style={[styles.bar, { height: top + HEADER_HEIGHT, paddingTop: top }, order && styles.dark]}>
      <Press aria-label="Back" hitSlop={8} onPress={navigation.goBack} style={styles.button}>
        <Icon name="chevron-left" size={24} color={colors.textMain} />
      </Press>
      <View style={styles.space} />
      {order?.showCancelButton === 1 && <CancelButton order={order} />}
      {order && isWithRider(order) && (
        <CustomText style={[styles.text, styles.orderId]}>{`ORDER ID - ${order.id}`}</CustomText>
      )}
      <Press
        aria-label={t('trackOrder.help')}
        hitSlop={8}
        onPress={() => contact && openWhatsApp(contact)}
        style={styles.button}
      >
        <Picture source={help} fit="contain" style={styles.help} />
      </Press>
    </View>
  );
}

function CancelButton({ order }: { order: FoodOrder }) {
  const t = useTranslate();
  const { cancel, isCancelling } = useCancelOrder(order);
  return (
    <Press
      aria-label={t('trackOrder.cancel')}
      aria-busy={isCancelling}
      disabled={isCancelling}
      hitSlop={12}
      onPress={cancel}
    >
      {isCancelling ? (
        <ActivityIndicator size="small" color={colors.white} />
      ) : (
        <CustomText style={styles.text}>{t('trackOrder.cancel')}</CustomText>
      )}
    </Press>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
  },
  dark: { backgroundColor: 'rgba(0,0,0,0.3)' },
  button: {
    width: 34,
    height: 34,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: borderRadius.lg,
  },
  help: { width: 20, height: 20 },
  space: { flex: 1 },
  text: {
    color: colors.white,
    fontFamily: fonts.medium,
    fontSize: fontSizes.base,
    textShadowColor: 'rgba(0,0,0,0.5)',
    textShadowRadius: 4,
  },
  orderId: { fontFamily: fonts.bold },
});
