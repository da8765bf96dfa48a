/*
 * Lays out one choice of an order as a row: an icon, a label with an optional button, and the
 * chosen value as children. It holds no state, and the caller decides what a press does.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Icon, type IconName } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';

type Props = {
  icon: IconName;
  label: string;
  /**
   * Without an action the row just displays. The icon inside it is optional too.
   */
  action?: { label: string; icon?: IconName; onPress: () => void };
  children: ReactNode;
};

/** A choice that belongs to an order, with a small button to change or use it. */
export function ChosenOption({ icon, label, action, children }: Props) {
  // The spoken label joins both texts, for example "Change: Address", so that several buttons with
  // the same word can be told apart. The hit slop widens the touch area by 12 on each side, as the
  // button itself is small.
  return (
    <View style={styles.row}>
      <Icon name={icon} size={22} color={colors.primary} />
      <View style={styles.content}>
        <View style={styles.head}>
          <CustomText style={styles.label}>{label}</CustomText>
          {action && (
            <Press
              aria-label={`${action.label}: ${label}`}
              hitSlop={12}
              onPress={action.onPress}
              style={styles.action}
            >
              {action.icon && <Icon name={action.icon} size={16} color={colors.primary} />}
              <CustomText style={styles.actionText}>{action.label}</CustomText>
            </Press>
          )}
        </View>
        {children}
      </View>
    </View>
  );
}

/**
 * `content` takes the remaining width, which lets `head` push the button to the far edge.
 */
const styles = StyleSheet.create({
  row: {
    padding: 16,
    flexDirection: 'row',
    gap: 12,
    backgroundColor: colors.white,
    borderBottomWidth: 1,
    borderColor: colors.mutedBorder,
  },
  content: { flex: 1, gap: 6 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  label: { color: colors.textMuted, fontSize: fontSizes.sm },
  action: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  actionText: { color: colors.primary, fontFamily: fonts.semiBold, fontSize: fontSizes.sm },
});
