import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { useAppSelector } from '@/core/store/store';
import { CustomText } from '@/core/ui/CustomText';
import { Press } from '@/core/ui/Press';
import { textShadow } from '@/core/ui/textShadow';
import { openWhatsApp } from '@/core/utils/phoneApps';
import type { FoodOrder } from '@/features/checkout/types';
import { isWithRider } from './isWithRider';
import { TopBar } from './TopBar';
import type { useCancelOrder } from './useCancelOrder';

type Cancellation = ReturnType<typeof useCancelOrder>;

/**
 * The header of `TrackOrder`. Until the order has loaded, it only has the buttons to go back and to get help.
 */
export function TrackOrderHeader({ order, ...cancellation }: { order?: FoodOrder } & Cancellation) {
  const contact = useAppSelector(({ auth }) => auth.settings?.settings.CONTACT_NUMBER);
  return (
    <TopBar isDark={order !== undefined} onHelp={() => contact && openWhatsApp(contact)}>
      <View style={styles.space} />
      {order?.showCancelButton === 1 && <CancelButton {...cancellation} />}
      {order && isWithRider(order) && (
        <CustomText style={[styles.text, styles.orderId]}>{`ORDER ID - ${order.id}`}</CustomText>
      )}
    </TopBar>
  );
}

function CancelButton({ cancel, isCancelling }: Cancellation) {
  const t = useTranslate();
  return (
    <Press
      aria-label={t('trackOrder.cancel')}
      aria-busy={isCancelling}
      disabled={isCancelling}
      hitSlop={8}
      onPress={cancel}
      style={styles.cancel}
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
  space: { flex: 1 },
  text: {
    ...textShadow,
    color: colors.white,
    fontFamily: fonts.medium,
    fontSize: fontSizes.base,
  },
  /** Dark, because the order's texts scroll beneath it. */
  cancel: {
    height: 34,
    justifyContent: 'center',
    paddingHorizontal: 12,
    backgroundColor: `${colors.black}99`,
    borderRadius: borderRadius.lg,
  },
  orderId: { fontFamily: fonts.bold },
});
