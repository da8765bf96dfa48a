import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { Button } from '@/core/ui/Button';
import type { FoodOrder } from '@/features/checkout/types';

type Props = { order: FoodOrder; onRate: () => void; onOrderAgain: () => void };

export function OrderFooter({ order: { isRated, status }, onRate, onOrderAgain }: Props) {
  const t = useTranslate();
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingBottom: Math.max(bottom, 12) }]}>
      {!isRated && status !== 'cancelled' && (
        <Button
          label={t('foodOrderDetails.rating')}
          onPress={onRate}
          buttonStyle={[styles.button, styles.outlined]}
          textStyle={styles.outlinedLabel}
        />
      )}
      <Button label={t('foodOrderDetails.reOrder')} onPress={onOrderAgain} buttonStyle={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    paddingTop: 12,
    paddingHorizontal: 16,
    flexDirection: 'row',
    gap: 12,
    backgroundColor: colors.white,
    borderTopWidth: 1,
    borderColor: colors.mutedBorder,
  },
  button: { flex: 1 },
  outlined: { backgroundColor: colors.white, borderWidth: 1, borderColor: colors.primary },
  outlinedLabel: { color: colors.primary },
});
