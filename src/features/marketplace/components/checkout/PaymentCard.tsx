/*
 * Draws the payment methods as a list of radio rows inside a Card. It keeps no state: the parent
 * passes the current key in `chosen`, a press hands the row's own key to `onChoose`, and the
 * highlight moves only once the parent renders again with the new key. The table of options feeds
 * both the rows and the `PaymentOption` type, so the two cannot drift apart.
 */
import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { disc } from '@/core/ui/disc';
import { Icon } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';
import { Card } from '../Card';

/**
 * `as const` keeps the keys as literals; without it `PaymentOption` would widen to string. The
 * array order is the order on screen, and a new entry gets its row without further work.
 */
const PAYMENT_OPTIONS = [
  { key: 'cod', label: 'Cash on delivery', icon: 'cash' },
  { key: 'card', label: 'Credit / Debit card', icon: 'credit-card-outline' },
  { key: 'wallet', label: 'Wallet balance', icon: 'wallet-outline' },
] as const;

export type PaymentOption = (typeof PAYMENT_OPTIONS)[number]['key'];

export function PaymentCard({
  chosen,
  onChoose,
}: {
  chosen: PaymentOption;
  onChoose: (option: PaymentOption) => void;
}) {
  return (
    <Card title="Payment method" hint="Choose one">
      {PAYMENT_OPTIONS.map(({ key, label, icon }) => {
        // Pressing the row already chosen still calls `onChoose` with the same key.
        const isChosen = key === chosen;
        return (
          <Press
            key={key}
            role="radio"
            aria-checked={isChosen}
            onPress={() => onChoose(key)}
            style={[styles.row, isChosen && styles.chosenRow]}
          >
            <View style={[styles.ground, isChosen && styles.chosenGround]}>
              <Icon name={icon} size={18} color={isChosen ? colors.primary : colors.textMuted} />
            </View>
            <CustomText style={[styles.label, isChosen && styles.chosenLabel]}>{label}</CustomText>
            <View style={[styles.radio, isChosen && styles.chosenRadio]}>
              {isChosen && <View style={styles.dot} />}
            </View>
          </Press>
        );
      })}
    </Card>
  );
}

/**
 * Each chosen style comes after its base style and overrides colours or the font, while border
 * widths stay the same, so choosing a row does not change its frame.
 */
const styles = StyleSheet.create({
  row: {
    padding: 10,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderWidth: 1,
    borderColor: colors.surfaceDark,
    borderRadius: borderRadius.xl,
  },
  chosenRow: { borderColor: colors.primary },
  ground: disc(36, colors.card),
  chosenGround: { backgroundColor: colors.primaryLight },
  label: { flex: 1, color: colors.textMain, fontSize: fontSizes.base },
  chosenLabel: { color: colors.primary, fontFamily: fonts.bold },
  radio: { ...disc(20), borderWidth: 1.5, borderColor: colors.border },
  chosenRadio: { borderColor: colors.primary },
  dot: disc(10, colors.primary),
});
