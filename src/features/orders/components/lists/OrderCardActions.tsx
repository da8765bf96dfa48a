import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { CustomText } from '@/core/ui/CustomText';
import { Press } from '@/core/ui/Press';
import { useAppNavigation } from '@/core/utils/routes';
import type { FoodOrderSummary } from '../../types';
import { useOrderAgain } from '../useOrderAgain';

export const PILL_HEIGHT = 24;

/** The buttons of an `OrderCard`. They lie on top of it, because the card itself is one big button. */
export function OrderCardActions({ order, hasEnded }: { order: FoodOrderSummary; hasEnded: boolean }) {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const orderAgain = useOrderAgain();
  const { id, status, restaurantId, isRated } = order;

  return (
    <View style={styles.actions}>
      {status === 'delivered' && (
        <Pill
          label={t(isRated ? 'orderCard.buttons.rated' : 'orderCard.buttons.rate')}
          color={isRated ? colors.placeholder : colors.primary}
          disabled={Boolean(isRated)}
          onPress={() => navigation.navigate('OrderRating', { orderId: id })}
          style={isRated ? styles.done : styles.outlined}
        />
      )}
      {hasEnded ? (
        <Pill
          label={t('orderCard.buttons.reorder')}
          color={colors.white}
          onPress={() => orderAgain(id, restaurantId)}
          style={styles.filled}
        />
      ) : (
        <Pill
          label={t('orderCard.buttons.track')}
          color={colors.primary}
          onPress={() => navigation.navigate('TrackOrder', { id })}
          style={styles.outlined}
        />
      )}
    </View>
  );
}

type PillProps = {
  label: string;
  color: string;
  disabled?: boolean;
  onPress: () => void;
  style: StyleProp<ViewStyle>;
};

function Pill({ label, color, disabled, onPress, style }: PillProps) {
  return (
    <Press
      disabled={disabled}
      hitSlop={{ top: 10, bottom: 10, left: 4, right: 4 }}
      onPress={onPress}
      style={[styles.pill, style]}
    >
      <CustomText style={[styles.pillText, { color }]}>{label}</CustomText>
    </Press>
  );
}

const styles = StyleSheet.create({
  actions: { position: 'absolute', right: 16, bottom: 16, flexDirection: 'row', gap: 8 },
  pill: {
    height: PILL_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: borderRadius.full,
  },
  pillText: { fontFamily: fonts.semiBold, fontSize: fontSizes.xs * 1.1 },
  outlined: { borderColor: colors.primary },
  filled: { backgroundColor: colors.primary, borderColor: colors.primary },
  done: { backgroundColor: colors.card, borderColor: colors.card },
});
