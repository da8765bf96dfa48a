import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { openAppSettings } from '@/core/platform/permissions';
import { CustomText } from '@/core/ui/CustomText';
import { commonStyles } from '@/core/ui/commonStyles';
import { Icon } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';

/** Asks customers to allow notifications, or they will not hear about their orders. */
export function NotificationBar() {
  return (
    <View style={commonStyles.aboveList}>
      <View style={styles.bar}>
        <Icon name="bell-off-outline" size={24} color={colors.primary} />
        <View style={styles.texts}>
          <CustomText style={styles.title}>Enable Notifications</CustomText>
          <CustomText style={styles.text}>
            Turn on notifications to receive important order updates.
          </CustomText>
        </View>
        <Press hitSlop={8} onPress={() => openAppSettings()} style={styles.button}>
          <CustomText style={styles.label}>Allow</CustomText>
        </Press>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    padding: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    backgroundColor: colors.surface,
    borderRadius: borderRadius.xl,
  },
  texts: { flex: 1, gap: 2 },
  title: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  text: { color: colors.muted, fontSize: fontSizes.sm },
  button: {
    paddingVertical: 6,
    paddingHorizontal: 14,
    backgroundColor: colors.primary,
    borderRadius: borderRadius.full,
  },
  label: { color: colors.white, fontFamily: fonts.semiBold, fontSize: fontSizes.sm },
});
