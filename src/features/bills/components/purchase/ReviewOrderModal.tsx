/*
 * Shows an order in a card over the page, so that the customer can confirm or cancel it. The
 * component keeps no state: the caller decides with `visible` when the card is there, and hears of
 * each choice through `onClose` and `onConfirm`. The sign of a running payment is a sibling of the
 * card and not part of it, because the card is already gone by the time a payment runs.
 */
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { ActivityModal } from '@/core/ui/ActivityModal';
import { Button } from '@/core/ui/Button';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { Overlay } from '@/core/ui/Overlay';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { slideIn } from '@/core/ui/slideIn';

type Props = {
  /**
   * Rules the card alone. `isPaying` works without it, so the page can be held while no card is
   * shown.
   */
  visible: boolean;
  /** Holds the page: a correction would no longer count. */
  isPaying: boolean;
  image: string;
  providerName: string;
  /**
   * Shown in this order. The label is also the React key, so two rows must not share one.
   * `useBillPurchase` returns the other props as `review`, but the screen has to add these.
   */
  rows: [label: string, value: string][];
  onClose: () => void;
  /**
   * Doesn't close the card by itself. In `useBillPurchase`, `chooseMethod` clears the reviewed
   * order first, which turns `visible` off, and then opens the payment methods.
   */
  onConfirm: () => void;
};

/** The last look at an order before its payment. Only its buttons and the back button close it. */
export function ReviewOrderModal({
  visible,
  isPaying,
  image,
  providerName,
  rows,
  onClose,
  onConfirm,
}: Props) {
  // The dim colour is built by adding the alpha `1A` (26 of 255, about 10%) to the black of the
  // theme, which therefore has to be a hex colour of six digits.
  return (
    <>
      <Overlay visible={visible} label="Review order" dim={`${colors.black}1A`} onRequestClose={onClose}>
        <View style={styles.window}>
          <Animated.View style={[styles.card, slideIn]}>
            <View style={styles.header}>
              <CustomText role="heading" style={styles.title}>
                REVIEW ORDER
              </CustomText>
              <Press aria-label="Close" hitSlop={12} onPress={onClose}>
                <Icon name="close" size={22} color={colors.muted} />
              </Press>
            </View>
            <View style={styles.content}>
              <Picture source={image} fit="contain" style={styles.picture} />
              <CustomText style={styles.name}>{providerName}</CustomText>
              <View style={styles.separator} />
              {rows.map(([label, value]) => (
                <View key={label}>
                  <CustomText style={styles.label}>{label}</CustomText>
                  <CustomText style={styles.value}>{value}</CustomText>
                </View>
              ))}
            </View>
            <View style={styles.buttons}>
              <Button
                label="Cancel"
                onPress={onClose}
                buttonStyle={styles.cancel}
                textStyle={styles.cancelText}
              />
              <Button label="Confirm" onPress={onConfirm} buttonStyle={styles.confirm} />
            </View>
          </Animated.View>
        </View>
      </Overlay>
      <ActivityModal isVisible={isPaying} />
    </>
  );
}

/**
 * Both buttons have `flex: 1`, so they share the width of the card equally, whatever the length of
 * their labels.
 */
const styles = StyleSheet.create({
  /** Takes the taps beside the card, which must not close it. */
  window: { flex: 1, justifyContent: 'center', padding: 24 },
  card: { backgroundColor: colors.white, borderRadius: borderRadius['2xl'] },
  header: {
    padding: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderBottomWidth: 1,
    borderColor: colors.mutedBorder,
  },
  title: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  content: { padding: 16, alignItems: 'center', gap: 10 },
  picture: { width: 44, height: 44 },
  name: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.lg, textAlign: 'center' },
  separator: { width: '80%', height: 1, backgroundColor: colors.line },
  label: { color: colors.textMuted, fontSize: fontSizes.sm, textAlign: 'center' },
  value: { color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.base, textAlign: 'center' },
  buttons: { padding: 16, paddingTop: 4, flexDirection: 'row', gap: 12 },
  cancel: { flex: 1, width: 'auto', backgroundColor: colors.card },
  cancelText: { color: colors.muted },
  confirm: { flex: 1, width: 'auto' },
});
