import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { CustomText } from '@/core/ui/CustomText';
import { Icon, type IconName } from '@/core/ui/Icon';
import type { FoodOrder } from '@/features/checkout/types';

/** A note for orders that are scheduled or to be picked up. */
export function StatusNotice({ order }: { order: FoodOrder }) {
  const t = useTranslate();
  const { status, orderType, scheduledTime, formattedScheduleTime: time } = order;
  if (status === 'scheduled') {
    return (
      <Notice
        icon="clock-outline"
        title={t('trackOrder.scheduleTitle')}
        text={t('trackOrder.scheduledMessage', { time })}
      />
    );
  }
  if (orderType !== 'pickup' || status === 'delivered' || status === 'cancelled') return null;
  return (
    <Notice
      icon="storefront-outline"
      title={t('trackOrder.selfPickupTitle')}
      text={
        scheduledTime === 'now'
          ? t('trackOrder.selfPickupMessageNow')
          : `${t('trackOrder.selfPickupMessageScheduled')} ${time}`
      }
    />
  );
}

function Notice({ icon, title, text }: { icon: IconName; title: string; text: string }) {
  return (
    <View style={styles.notice}>
      <Icon name={icon} size={24} color={colors.primary} />
      <View style={styles.texts}>
        <CustomText style={styles.title}>{title}</CustomText>
        <CustomText style={styles.text}>{text}</CustomText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  notice: {
    flexDirection: 'row',
    gap: 12,
    marginHorizontal: 16,
    marginBottom: 20,
    padding: 12,
    backgroundColor: colors.surface,
    borderRadius: borderRadius.xl,
  },
  texts: { flex: 1, gap: 2 },
  title: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  text: { color: colors.muted, fontSize: fontSizes.sm, lineHeight: 18 },
});
